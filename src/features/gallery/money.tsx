import { BalanceTile } from 'ov-mobile-shared/src/components/cards/BalanceTile';
import { AmountChooser } from 'ov-mobile-shared/src/components/choices/AmountChooser';
import { PrizeDraw } from 'ov-mobile-shared/src/components/prize/PrizeDraw';
import { usePrizeDraw } from 'ov-mobile-shared/src/components/prize/usePrizeDraw';
import { AddFundsBox } from 'ov-mobile-shared/src/components/rows/AddFundsBox';
import { CardViewItem } from 'ov-mobile-shared/src/components/rows/CardViewItem';
import { ContributionBox } from 'ov-mobile-shared/src/components/rows/ContributionBox';
import { useState } from 'react';
import { Sample } from './parts';

export function MoneyPage() {
  const [amount, setAmount] = useState<number | ''>(10);
  const [gift, setGift] = useState('10');
  const draw = usePrizeDraw();
  return (
    <>
      <Sample name="AmountChooser">
        <AmountChooser amounts={[1, 2, 3, 4, 5, 10, 20, 50]} popular={5} amount={gift} onChange={setGift} withField />
      </Sample>
      <Sample name="PrizeDraw">
        <PrizeDraw {...draw} title="Let’s see your prize" text="You can even win funds for your wallet!" />
      </Sample>
      <Sample name="AddFundsBox">
        <AddFundsBox
          fundTitle="How much would you like to add?"
          fundAmount={amount}
          setCustomAmount={setAmount}
          incrementAmount={() => setAmount(Number(amount) + 1)}
          decrementAmount={() => setAmount(Number(amount) - 1)}
        />
      </Sample>
      <Sample name="ContributionBox">
        <ContributionBox subAmount={10} />
      </Sample>
      <Sample name="BalanceTile">
        <BalanceTile amount="$120.5" text="Account balance" />
      </Sample>
      <Sample name="CardViewItem">
        {['Visa', 'MasterCard', 'American Express', 'Discover', 'Diners Club'].map((brand, place) => (
          <CardViewItem
            key={brand}
            brand={brand}
            lastDigits={`424${place}`}
            holderName="Alexandra Montgomery-Smith"
            expiryDate="04/2030"
            touchable={place === 0}
          />
        ))}
      </Sample>
    </>
  );
}

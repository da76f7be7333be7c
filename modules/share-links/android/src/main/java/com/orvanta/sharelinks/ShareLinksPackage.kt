package com.orvanta.sharelinks

import android.app.Activity
import android.app.Application
import android.content.Context
import android.content.Intent
import android.os.Bundle
import expo.modules.core.interfaces.ApplicationLifecycleListener
import expo.modules.core.interfaces.Package
import expo.modules.core.interfaces.ReactActivityLifecycleListener
import io.branch.rnbranch.RNBranchModule

/**
 * Opens the share links' SDK, which makes no link before. It gets none of the links that open the app, as a sign-in link
 * carries a token: the SDK would write them to the system's log and send them to its service.
 */
class ShareLinksPackage : Package {
  override fun createApplicationLifecycleListeners(context: Context): List<ApplicationLifecycleListener> =
    listOf(object : ApplicationLifecycleListener {
      override fun onCreate(application: Application) {
        RNBranchModule.getAutoInstance(application)
      }
    })

  override fun createReactActivityLifecycleListeners(activityContext: Context): List<ReactActivityLifecycleListener> =
    listOf(object : ReactActivityLifecycleListener {
      override fun onCreate(activity: Activity, savedInstanceState: Bundle?) = keepFromSdk(activity.intent)

      override fun onNewIntent(intent: Intent?): Boolean {
        keepFromSdk(intent)
        return false
      }

      // Each time: its session ends when the app goes to the background.
      override fun onResume(activity: Activity) {
        RNBranchModule.initSession(null, activity)
      }
    })

  /** At each resume the SDK reads by itself what opened the app, unless it is marked as read. */
  private fun keepFromSdk(intent: Intent?) {
    intent?.putExtra("branch_used", true)
  }
}

package com.orvanta.sharelinks

import android.app.Activity
import android.app.Application
import android.content.Context
import expo.modules.core.interfaces.ApplicationLifecycleListener
import expo.modules.core.interfaces.Package
import expo.modules.core.interfaces.ReactActivityLifecycleListener
import io.branch.rnbranch.RNBranchModule

/**
 * Opens the share links' SDK, which makes no link before. It is handed none of the links that open the app: it would write
 * them to the system's log, and a sign-in link carries a token.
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
      // Each time: its session ends when the app goes to the background.
      override fun onResume(activity: Activity) {
        RNBranchModule.initSession(null, activity)
      }
    })
}

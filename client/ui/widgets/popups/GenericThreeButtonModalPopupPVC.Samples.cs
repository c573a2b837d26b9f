/*
 * Offers four ready-made popups, two about logging out and two about linking an account, and
 * registers them with the device console while the component is enabled. Each goes through
 * ShowSample, which sets up this controller, waits for the answer, calls one of two handlers and
 * pops the controller. The handlers only write their own names to the log, so a sample changes no
 * account or session.
 */
using Trailvex.Client.Utility;

namespace Trailvex.Client.UI;

/// <summary>Sample popups, which authored actions and the console can open.</summary>
public partial class GenericThreeButtonModalPopupPVC
{
    public void TestLogoutPanel() => ShowLogoutSample("IMPORTANT: If you haven't secured your account with your email, you will lose access to it.");
    /// <summary>
    /// Passing null as the action text hides both action labels and leaves just the header and the
    /// message.
    /// </summary>
    public void TestLogoutSafePanel() => ShowLogoutSample(null);

    public void TestRemindMePanel() => ShowSample(
        "#217AFF",
        "D7D8F2",
        "Remind me",
        "We recommend that you secure your account so you may recover your data if you delete the app or have issues logging in.",
        "We'll remind you again in 7 days.",
        new("Link Account", EGenericThreeButtonModalResult.Button1),
        new("Later", EGenericThreeButtonModalResult.Button2),
        null,
        TestRemindMeLinkAccountButtonHandler,
        TestRemindMeLaterButtonHandler).Forget();

    public void TestLinkAccountPanel() => ShowSample(
        "#217AFF",
        "D7D8F2",
        "Link your account",
        "Secure your account for to ensure that you don't lose your progress if you logout or delete the app.",
        "Otherwise, we will remind you again in 7 days.",
        new("Link Account", EGenericThreeButtonModalResult.Button1),
        new("Later", EGenericThreeButtonModalResult.Button2),
        null,
        TestLinkAccountLinkAccountButtonHandler,
        TestLinkAccountLaterButtonHandler).Forget();

    protected override void OnEnable()
    {
        base.OnEnable();
        // Registered under this instance, which is the key that OnDisable uses to remove all of
        // them again. Without that removal the console would keep entries for a disabled popup.
        Device.Console.AddActions(this, "Popup", TestLogoutPanel, TestLogoutSafePanel, TestRemindMePanel, TestLinkAccountPanel);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        Device.Console.RemoveActions(this);
    }

    /// <summary>
    /// Leaves b2 null and puts Logout in the third slot, so ShowSample takes b3 as the other
    /// answer.
    /// </summary>
    private void ShowLogoutSample(string? action) => ShowSample(
        "EF3F27",
        "FFF",
        "Are you sure you want to log out?",
        "Once you log out, you will need to enter your email and password again to log back in.",
        action,
        new("Return to Menu", EGenericThreeButtonModalResult.Button1),
        null,
        new("Logout", EGenericThreeButtonModalResult.Button3),
        TestLogoutReturnActionHandler,
        TestLogoutLogoutActionHandler).Forget();

    /// <param name="first">Called when <paramref name="b1"/> is pressed.</param>
    /// <param name="other">Called when <paramref name="b2"/> is pressed, or <paramref name="b3"/> if that is null.</param>
    private async FrameTask ShowSample(
        string backgroundColor,
        string bodyColor,
        string header,
        string message,
        string? action,
        GenericModalPopupButtonDetails b1,
        GenericModalPopupButtonDetails? b2,
        GenericModalPopupButtonDetails? b3,
        Action first,
        Action other)
    {
        try
        {
            // The null is the footer's details, so samples have no footer button; the false puts
            // the action text after the message.
            await SetupPvc(header, message, action, ColorExt.FromHex(backgroundColor), ColorExt.FromHex(bodyColor), b1, b2, b3, null, false);
            var result = await WaitForModalCompletedOrCancelled();
            // Works on the results in the details, not on button positions. In the logout sample,
            // Button3 differs from b1's Button1, then b2 ?? b3 yields b3 with Button3, and other
            // runs. A result that matches neither, such as Cancelled, calls no handler.
            if (result == b1.result)
                first();
            else if (result == (b2 ?? b3)?.result)
                other();
        }
        catch (Exception e)
        {
            // Callers forget the task, so the failure is logged here. Swallowing it also lets the
            // pop below run after an exception, including the one from a cancelled wait.
            log.Fatal(e.Message, e);
        }

        // Comes after the handlers, so the popup is still on the stack while they run.
        await pvcHelper.PopMain(this);
    }

    private static void TestLogoutReturnActionHandler() => log.Info(nameof(TestLogoutReturnActionHandler));
    private static void TestLogoutLogoutActionHandler() => log.Info(nameof(TestLogoutLogoutActionHandler));
    private static void TestRemindMeLinkAccountButtonHandler() => log.Info(nameof(TestRemindMeLinkAccountButtonHandler));
    private static void TestRemindMeLaterButtonHandler() => log.Info(nameof(TestRemindMeLaterButtonHandler));
    private static void TestLinkAccountLinkAccountButtonHandler() => log.Info(nameof(TestLinkAccountLinkAccountButtonHandler));
    private static void TestLinkAccountLaterButtonHandler() => log.Info(nameof(TestLinkAccountLaterButtonHandler));
}

/*
 * Builds the settings screen and fills the view's fields with links, texts, panels and buttons.
 * The main list and the tutorial list share one scroll area, each with its own top bar, and the
 * view keeps all four objects to switch between them. A row calls the view, logs out, or opens a
 * panel through a pusher that is attached once the list exists. Entry, Card and Page give the
 * rows, their frames and the footer buttons a common look.
 */
using static Trailvex.Client.Missions.MissionAreasListHandler;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Player;
using Trailvex.Client.Store;
using Trailvex.Client.UI;

namespace Trailvex.Client.Screens;

[Template("ui/Settings")]
public partial class SettingsPV : ILayout<SettingsPV>
{
    internal const string FaqUrl = "https://trailvex.example/questions";

    /// <summary>
    /// Used for the height of a row and for the place of its divider, which therefore move
    /// together.
    /// </summary>
    private const float EntryHeight = 80;

    public static Element Layout(SettingsPV v)
    {
        v.settingsPanel = new(SettingsPanels.Settings);
        (v.UserRegistrationPromptPanel, v.ageAndTermsPanel) = (new(BootPanels.UserRegistration), new(HomePanels.AgeAndTerms));
        (v.email, v.subject) = ("help@trailvex.example", "Trailvex help ");
        (v.headerMessage, v.footerMessage) = ("What happened, and what did you expect?", "Thank you. We read every e-mail.");
        v.errorGettingDeviceInfo = "This device says nothing about itself.";
        (v.privacyPolicyLink, v.creditsLink) = (ServicePages.Privacy, ServicePages.Credits);
        (v.fAQLink, v.joinCommunityLink) = (FaqUrl, "https://community.trailvex.example");
        v.deleteLink = "https://trailvex.example/delete-account";

        // The back button of the tutorial bar passes false to ToggleTutorialsButtons; the
        // Tutorials row in the main list passes true.
        var (bar, tutorialBar) = (Parts.TopBar("Settings", v.Close), Parts.TopBar("Tutorials", () => v.ToggleTutorialsButtons(false)));
        // These calls also store the rows in the view's fields, so they are more than layout.
        var (main, tutorials) = (Main(v), Tutorials(v));
        (v.mainBar, v.mainButtons) = (bar.Object, main.Object);
        (v.tutorialBackButton, v.tutorialButtons) = (tutorialBar.Object, tutorials.Object);
        // The bars lie in one layer and the lists in one column, so whichever pair is shown takes
        // the same place.
        return Parts.Screen(
            Ui.Layer(bar, tutorialBar),
            Ui.Scroll(out _, Ui.Column(main, tutorials, Footer(v)).Padding(20, 20).Gap(16)));
    }

    private static Element Main(SettingsPV v)
    {
        // The rows need the pushers, and the pushers need the object that holds the rows. The
        // lambdas capture these variables, so the assignments near the end of the method reach
        // them before a press. A row added without its assignment would fail on null when pressed.
        PanelPusher sound = null!, wallet = null!, report = null!;
        var (audio, pace) = (Entry("sound", "Sound", () => sound.Push()), Entry("run", "Pace", () => v.OnPaceSettings().Forget()));
        var tutorials = Entry("star", "Tutorials", () => v.ToggleTutorialsButtons(true));
        var world = Card(
            audio, pace, tutorials,
            Entry("walk", "Indoor mode", v.OnBetaIndoorMode),
            Entry("bag", "Link a wallet", () => wallet.Push()));
        var (reportBug, feedback) = (Entry("bug", "Report a bug", () => report.Push()), Entry("heart", "Send feedback", () => v.OnSendFeedback().Forget()));
        var help = Entry("bug", "Get help", v.OnHelp);
        // Both account rows are built every time, and ShowAccountButtons later picks one by the
        // state of the account.
        var register = Entry("person", "Register account", v.OnLinkAccount).As(out v.LinkAccountButton);
        var logout = Entry("person", "Log out", LogOut).As(out v.LogoutButton);
        (v.AudioSettingsButton, v.PaceSettingsButton, v.TutorialsButton, v.ReportBugButton) = (audio.Object, pace.Object, tutorials.Object, reportBug.Object);
        // The first item is the whole upper card and the others are single rows. Whatever is done
        // to it also reaches the sound, pace, tutorials, indoor mode and wallet rows.
        v.worldButtons = [world.Object, register.Object, logout.Object, feedback.Object];
        v.ReportBugBootstrapperButton = help.Object;
        var main = Ui.Column(
            world,
            Card(
                register, logout, reportBug, help, feedback,
                Entry("mail", "Write to us", v.OpenSupportEmail),
                Entry("friends", "Community", v.OnJoinCommunity),
                Entry("info", "Questions and answers", v.OnFAQ))).Gap(16);
        (sound, report) = (main.Object.AddPusher(StackName.Main, SettingsPanels.AudioSettings), main.Object.AddPusher(StackName.Main, ErrorPanels.BugReport));
        wallet = main.Object.AddPusher(StackName.Main, WalletPanels.BrineflareLink);
        return main;
    }

    private static Element Tutorials(SettingsPV v)
    {
        // Assigned after the card exists, for the same reason as the pushers in Main.
        PanelPusher story = null!;
        var tutorials = Card(
            Entry("info", "What this is all about", () => story.Push()),
            Entry("run", "The first run", () => v.OpenLobby(ESpecializedLobbyState.NormalFTUE)),
            Entry("pace-base", "Find your pace", () => v.OpenLobby(ESpecializedLobbyState.FTUEPaceCalibration)),
            Entry("pace-fast", "Try your pace", () => v.OpenLobby(ESpecializedLobbyState.FTUEPaceTesting)));
        // Pushes onto the Critical stack, unlike the pushers in Main, which use the Main stack.
        story = tutorials.Object.AddPusher(StackName.Critical, TutorialPanels.TapThrough);
        return tutorials;
    }

    /// <summary>
    /// The widths are shares: 1, 1 and 1.5 of 3.5, so "Delete account" gets about 43 percent of the
    /// space left by the gaps. The label below starts empty and is handed to the view.
    /// </summary>
    private static Element Footer(SettingsPV v) => Ui.Column(
        Ui.Row(
            Page("Privacy", v.OnPrivacyPolicy).Flex(),
            Page("Credits", v.OnCredits).Flex(),
            Page("Delete account", v.OnDeleteAccount, Palette.Berry).Flex(1.5f)
        ).Gap(10),
        Ui.Text("", Look.Small.At(Align.Center)).As(out v.ConnectedServerValue)
    ).Gap(16).With(out v.footerGroup);

    /// <summary>
    /// A palette colour is no compile-time constant and cannot be a default argument, so null
    /// stands for Palette.Ink.
    /// </summary>
    private static Element Page(string text, Action onClick, Color? color = null) =>
        Ui.Button(onClick, Ui.Text(text, Look.Body.On(color ?? Palette.Ink) with { Weight = FontWeight.Bold })).Back(Look.Well).Size(0, 72).Heard();

    private static void LogOut() => AuthenticationManagementController.StaticLogoutAndRestartAsync().Forget();

    private static Element Card(params Element[] entries) => Ui.Column(entries).Back(Look.Card).Clip();

    /// <summary>
    /// The flexible text takes the free width and pushes the arrow to the right edge. The divider
    /// lies over the row: 80 - 2 = 78, which leaves it the last 2 units of the height.
    /// </summary>
    private static Element<Button> Entry(string icon, string text, Action onClick) => Ui.Button(onClick, Ui.Layer(
        Ui.Row(
            Parts.Icon(icon, Palette.Teal, 28),
            Ui.Text(text, Look.Label).Flex(),
            Parts.Icon("forward", Palette.InkSoft, 28)).AlignTo(Align.Left).Padding(20, 0).Gap(18),
        Parts.Divider().Fill(0, EntryHeight - 2))).Size(0, EntryHeight).Heard();
}

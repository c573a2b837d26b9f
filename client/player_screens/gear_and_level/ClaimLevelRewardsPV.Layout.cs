/*
 * Builds the level-up popup and fills in the fields that ClaimLevelRewardsPV works with. Head
 * makes the dark top with the level and its bar, Rewards makes the grid, and Layout puts both in
 * the popup with the buttons below and the confetti on top. Start and the button handlers use
 * these fields, so Layout has to run before them.
 */
using Trailvex.Client.Missions;
using Trailvex.Client.UI;

namespace Trailvex.Client.PlayerScreens;

[Template("ui/ClaimLevelRewards")]
public partial class ClaimLevelRewardsPV : ILayout<ClaimLevelRewardsPV>
{
    /// <summary>
    /// Also the height of the layer that holds both the buttons and the loading wheel, so swapping
    /// Next for the wheel doesn't resize the popup.
    /// </summary>
    private const float ButtonHeight = 104;
    private const float CardHeight = 136;

    public static Element Layout(ClaimLevelRewardsPV v)
    {
        v.levelRewardPanel = new(PlayerPanels.ClaimLevelRewards);
        v.startXpSoundEvent = Parts.Sound("Experience_Start");
        v.onLevelCompleteSoundEvent = Parts.Sound("Level_Up");
        v.stopXpSoundEvent = Parts.Sound("Experience_Stop");
        // The inner card rounds just its lower corners, and the outer Night fill shows behind the
        // header.
        var popup = Parts.PopupFrame(Ui.Column(
            Head(v),
            Ui.Column(
                Ui.Text("Level up!", Look.Title.At(Align.Center)),
                Rewards(v),
                Ui.Layer(
                    Ui.Row(
                        Parts.IconButton("share", v.OnShare).Size(ButtonHeight, ButtonHeight).Name("Share").As(out v.shareButton),
                        Parts.MainButton("Next", v.OnClaimRewards).Flex().OnBackKey().As(out v.nextButton)
                    ).Gap(12).Fill(),
                    Ui.Make<BusyRing>().To<LoadingWheel>().As(out v.ClaimRewardsLoadingWheel).Place(Align.Center).Inactive()
                ).Size(0, ButtonHeight)
            ).Back(Look.Popup with { Radius = new(0, 0, 34, 34) }).Padding(24, 24).Gap(20)
        ).Back(Look.Popup with { Fill = Palette.Night }), out _);
        // Needs the finished popup's object, so it comes after PopupFrame.
        v.nextButtonPusher = popup.Object.AddPusher(StackName.Main, PlayerPanels.LevelReward);
        return Ui.Layer(popup, Parts.Confetti(v.EmitTrigger, out v.confettiAnimator)).Fill();
    }

    /// <summary>The header: the level number and its progress bar.</summary>
    private static Element Head(ClaimLevelRewardsPV v)
    {
        var bar = PlayerLevelProgressBar.Layout(out v.playerLevelProgress);
        return Ui.Row(
            Ui.Image("art/tokens/xp").Size(104, 104),
            Ui.Column(
                Ui.Row(
                    Ui.Text("LEVEL", Look.Cap.On(Palette.Mist)).As(out v.xpLabel),
                    Ui.Text("", Look.Hero.On(Palette.Paper)).As(out v.playerLevelLabel)
                ).AlignTo(Align.Left).Gap(12),
                bar
            ).Gap(8).Flex()
        ).AlignTo(Align.Left).Padding(28, 0).Gap(24).Size(0, 170);
    }

    private static Element Rewards(ClaimLevelRewardsPV v)
    {
        // Three cells to a row. Four rewards take two rows, 2 * 136 + 16 = 288 high, while the
        // spacer below reserves just one row.
        var rewards = Ui.Grid(3, new(0, CardHeight)).Gap(16).With(out v.rewardListHandler);
        v.rewardListHandler.FillWith<BaseRewardListItem>(rewards);
        (v.rewardListHandler.playerExpSprite, v.rewardListHandler.missionUnlockSprite) =
            (Assets.Get<Sprite>("art/tokens/xp"), Assets.Get<Sprite>("art/map/pin"));
        return Ui.Layer(rewards, Ui.Layer().Size(0, CardHeight)); // reserves the height before the rewards appear
    }
}

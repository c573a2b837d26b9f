using Trailvex.Client.UI;

namespace Trailvex.Client.Missions;

/// <summary>Base of the pages that show one reward each and wait for the player.</summary>
public abstract class GenericRewardPV<Tpvc, Tpv> : TweenedPanelView, IModalPanelView
    where Tpvc : IPanelViewController
    where Tpv : GenericRewardPV<Tpvc, Tpv>
{
    internal Label RewardName = null!;
    internal float TweenTimeSeconds = 0.75f;
    internal Ease Ease = Ease.OutCubic;

    /// <summary>Completed when the player continues, cancelled when the page is hidden. Null while the page doesn't wait.</summary>
    public FrameTaskSource? WaitForPlayerContinueEventTcs { get; private set; }

    public override async Task ShowAsync(CancellationToken cancellationToken)
    {
        await base.ShowAsync(cancellationToken);
        if (WaitForPlayerContinueEventTcs is not { IsPending: true })
            DisplayRewardPanelAsync(cancellationToken).Forget();
    }

    public override async Task HideAsync(CancellationToken cancellationToken)
    {
        var source = WaitForPlayerContinueEventTcs; // a show that overtakes this hide may make a new one
        await base.HideAsync(cancellationToken);
        source?.TrySetCanceled();
    }

    /// <summary>False when the page is hidden before the player continues; true at once when the page doesn't wait.</summary>
    public async FrameTask<bool> WaitForModalCompleteOrCancelled() => WaitForPlayerContinueEventTcs is not { } source || await IsContinued(source);

    public void OnContinue() => WaitForPlayerContinueEventTcs?.TrySetResult();

    /// <summary>Runs a figure up while the page comes in.</summary>
    protected void CountUp(float from, float to, Action<float> show)
    {
        var value = from;
        RegisterDynamicShowTween(Tween.To(() => value, now => show(value = now), to, TweenTimeSeconds).SetEase(Ease));
    }

    /// <summary>A picture, the reward's name, and what there is to say about it. Earlier pages stay below: it covers them.</summary>
    private protected Element Page(Element picture, params Element[] details) => Ui.Layer(
        Ui.Shape(Look.NightBar).Fill(),
        Ui.Column([
            Ui.Space(),
            Ui.Layer(picture.Size(240, 240).Place(Align.Center)).Back(Look.DarkCard).Size(0, 320),
            Parts.Name("", Look.Hero.On(Palette.Paper).At(Align.Center)).As(out RewardName),
            .. details,
            Ui.Space(),
            Parts.MainButton("Next", OnContinue).OnBackKey(),
        ]).Gap(24).Padding(24, 48).Fill().With(out PanelMotion _)).Fill();

    /// <summary>A large figure, with a small picture of what it counts.</summary>
    private protected static Element Amount(Element? icon, Element<Label> text)
    {
        text.Set(label => label.Style = Look.Hero.On(Palette.Sun));
        return Ui.Row([.. new[] { icon?.Size(48, 48), text }.OfType<Element>()]).AlignTo(Align.Center).Gap(14);
    }

    private protected static Element Total(Element? icon, Element<Label> text)
    {
        text.Set(label => label.Style = Look.Label.On(Palette.Paper) with { TabularFigures = true });
        return Ui.Row([.. new[] { Ui.Text("You have", Look.Label.On(Palette.Mist)), icon?.Size(28, 28), text }.OfType<Element>()])
            .AlignTo(Align.Center)
            .Gap(10);
    }

    private static async FrameTask<bool> IsContinued(FrameTaskSource source)
    {
        try
        {
            await source.Task;
            return true;
        }
        catch (OperationCanceledException)
        {
            return false;
        }
    }

    private async FrameTask DisplayRewardPanelAsync(CancellationToken cancellationToken)
    {
        var source = WaitForPlayerContinueEventTcs = new();
        using (cancellationToken.Register(() => source.TrySetCanceled()))
            await IsContinued(source);
        if (WaitForPlayerContinueEventTcs == source)
            WaitForPlayerContinueEventTcs = null;
    }
}

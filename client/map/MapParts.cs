using Trailvex.Client.PlayerScreens;
using Trailvex.Client.UI;

namespace Trailvex.Client.Map;

/// <summary>The pieces that the map and its popups share.</summary>
internal static class MapParts
{
    /// <param name="sheet">One of text-sprites.</param>
    public static Element<Label> WithSprites(this Element<Label> text, string sheet) =>
        text.Set(label => label.Sprites = Assets.Get<SpriteSheet>($"text-sprites/{sheet}"));

    /// <summary>A tap explains what pulses are.</summary>
    public static Element OpensPulseInfo(this Element element)
    {
        element.With(out PulseInfoButton info).Heard().To<AsyncButton>().Component.OnClickAsync.Add(info.OnPulseInfoAsync);
        info.pulseInfoPanel = new(MapPanels.PulseInfo);
        return element;
    }

    /// <summary>A popup with a picture on top, which its opener leaves on the stack after the answer.</summary>
    public static Element Popup(Element header, out AnsweredPopup popup, params Element[] content)
    {
        var busy = Ui.Layer(Ui.Make<BusyRing>().Place(Align.Center)).Back(new(Palette.Paper, 28)).Size(56, 56).Place(Align.TopRight, -16, -16).Inactive();
        var body = Ui.Column(header, Ui.Column(content).Padding(26, 24).Gap(16), busy).Back(Look.Popup).Clip();
        var root = Parts.PopupFrame(body, out var motion).With(out popup);
        (popup.Motion, popup.BusyMark) = (motion, busy.Object);
        return root;
    }

    /// <summary>The picture area of a popup.</summary>
    /// <param name="backdrop">One of art/map/backdrops.</param>
    public static Element Header(string backdrop, float height, params Element[] content) =>
        Ui.Layer([Ui.Image($"art/map/backdrops/{backdrop}").Size(492, 300).Place(Align.Bottom), .. content]).Size(0, height);

    /// <summary>Makes the element a list of reward rows.</summary>
    public static Element RewardList<T, TRow>(this Element list, TRow row, out T handler)
        where T : EarnedRewardListHandler<TRow>, new() where TRow : EarnedRewardListItem
    {
        list.With(out handler);
        (handler.ContentRoot, handler.template, handler.expSprite) = (list.Transform, row, Assets.Get<Sprite>("art/tokens/xp"));
        return list;
    }

    /// <summary>A button that offers a bonus for an ad, with an icon and a label for the caller to fill.</summary>
    public static Element<AsyncButton> AdButton(Func<FrameTask> work, string sheet, out Image icon, out Label label)
    {
        var button = Parts.Button("", work, Look.Bonus, "ad");
        (icon, label) = (button.Object.GetComponentInChildren<Image>(includeInactive: true)!, LabelOf(button, sheet));
        return button;
    }

    /// <summary>The text of a button, with sprites.</summary>
    public static Label LabelOf(Element button, string sheet)
    {
        var label = button.Object.GetComponentInChildren<Label>(includeInactive: true)!;
        label.Sprites = Assets.Get<SpriteSheet>($"text-sprites/{sheet}");
        return label;
    }
}

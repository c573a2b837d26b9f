/*
 * Assembles controls from a main component, a transparent background and child elements. Each
 * builder creates the object with New, adds the layout it needs, binds a callback if one is given
 * and returns the typed element for chaining. Children passed in or made here are attached through
 * Adopt, and the control's component receives references to the parts it works with.
 */
using System.Numerics;

namespace Trailvex.Engine;

/// <summary>Builders for controls. They have no background until <see cref="ElementExtensions.Back"/> sets one.</summary>
public static partial class Ui
{
    /// <summary>
    /// Shared by the builders as the invisible background that Back can replace.
    /// </summary>
    private static readonly ShapeStyle nothing = new(Color.Clear);

    /// <summary>A button whose texts and pictures are centred; a row, column or layer fills it.</summary>
    public static Element<Button> Button(Action? onClick, params Element[] content)
    {
        var button = New<Button>("Button").Back(nothing);
        var row = button.Object.AddComponent<HorizontalLayoutGroup>();
        row.ChildAlignment = Align.Center;
        // Only content with its own layout group is flexed. A LayoutElement already states sizes,
        // so such content is left as it is.
        foreach (var element in content)
            if (element.Object.GetComponent<LayoutGroup>() != null && element.Object.GetComponent<LayoutElement>() == null)
                element.Flex();
        if (onClick != null)
            button.Component.OnClick.Bind(onClick);
        return Adopt(button, content);
    }

    /// <summary>A toggle that shows one of two elements.</summary>
    public static Element<Toggle> Toggle(Action<bool>? onChange, Element on, Element off)
    {
        var toggle = New<Toggle>("Toggle").Back(nothing);
        // Puts both marks in the same place, so the toggle takes the larger of their sizes and
        // does not depend on which one is shown.
        toggle.Object.AddComponent<LayerLayoutGroup>();
        (toggle.Component.OnMark, toggle.Component.OffMark) = (on.Object, off.Object);
        if (onChange != null)
            toggle.Component.OnValueChanged.Bind(onChange);
        return Adopt(toggle, [off, on]);
    }

    /// <summary>Its parts are named "Track", "Fill" and "Knob", and each is a <see cref="Engine.Shape"/>.</summary>
    public static Element<Slider> Slider(Action<float>? onChange, float min, float max)
    {
        const float Thickness = 12, Knob = 48;
        var slider = New<Slider>("Slider").Back(nothing).Size(0, Knob);
        var fill = Shape(new(new(0.2f, 0.5f, 0.5f), Thickness)).Name("Fill").Fill();
        var track = Adopt(Shape(new(new(0.8f, 0.8f, 0.8f), Thickness)).Name("Track"), [fill]);
        var knob = Shape(new(Color.White, Knob, new(0.2f, 0.5f, 0.5f), 3)).Name("Knob").Size(Knob, Knob).Place(Align.Center);
        // The inset of half a knob, 24, leaves room for a knob centred on either end of the way.
        var way = Adopt(New<LayoutElement>("Way").Fill(Knob / 2, 0, Knob / 2), [track, knob]);
        // Anchors the track across the full width at half height. As both vertical anchors are
        // 0.5, the size delta of 12 is its whole height.
        var middle = track.Transform;
        (middle.AnchorMin, middle.AnchorMax, middle.SizeDelta) = (new(0, 0.5f), new(1, 0.5f), new(0, Thickness));
        // Otherwise LayoutPass would fit the track to its content and replace the size just set.
        middle.FitsContent = false;
        Adopt(slider, [way]);
        (slider.Component.Max, slider.Component.Min) = (max, min);
        (slider.Component.Fill, slider.Component.Handle) = (fill.Transform, knob.Transform);
        if (onChange != null)
            slider.Component.OnValueChanged.Bind(onChange);
        return slider;
    }

    /// <summary>The placeholder is shown, paler, while nothing has been typed.</summary>
    public static Element<TextInput> Input(Action<string>? onChange, string placeholder, TextStyle style)
    {
        var input = New<TextInput>("Input").Back(nothing);
        // The layer and its padding keep the text away from the edges of the field.
        var layer = input.Object.AddComponent<LayerLayoutGroup>();
        layer.Padding = new(16, 16, 10, 10);
        input.Component.Build(placeholder, style);
        if (onChange != null)
            input.Component.OnValueChanged.Bind(onChange);
        return input;
    }

    /// <summary>A scroll view: a row scrolls horizontally, anything else vertically.</summary>
    public static Element<ScrollView> Scroll(out RectTransform content, Element list)
    {
        var view = New<ScrollView>("Scroll").Back(nothing).Clip();
        // The list's own layout group decides the direction, so this must be a row itself, not
        // merely contain one.
        var sideways = list.Object.GetComponent<HorizontalLayoutGroup>() != null;
        content = list.Transform;
        // Only the scrolling direction is fitted to the content; the other follows the viewport
        // through the anchors. A vertical list spans the top edge and a row the left edge, and the
        // pivot at the top left makes them grow down or to the right. FitsContent is turned off so
        // that this fitter alone sizes the list.
        var fitter = list.Object.AddComponent<ContentFitter>();
        (fitter.Horizontal, fitter.Vertical) = sideways ? (FitMode.PreferredSize, FitMode.Unconstrained) : (FitMode.Unconstrained, FitMode.PreferredSize);
        (content.AnchorMin, content.AnchorMax) = sideways ? (Vector2.Zero, Vector2.UnitY) : (Vector2.UnitY, Vector2.One);
        (content.Pivot, content.SizeDelta, content.FitsContent) = (Vector2.UnitY, Vector2.Zero, false);
        (view.Component.Viewport, view.Component.Content) = (view.Transform, content);
        (view.Component.Horizontal, view.Component.Vertical) = (sideways, !sideways);
        return Adopt(view, [list]);
    }
}

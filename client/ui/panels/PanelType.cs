using Trailvex.Client.Utility;

namespace Trailvex.Client.UI;

/// <summary>Describes one screen, popup or toast: where its view template comes from and how it behaves on a stack.</summary>
public class PanelType : Asset, IAuthoredCheck
{
    [Authored] internal bool supportsNotches;
    [Authored] internal bool allowMultiPush;
    public Visibility VisibilityType;
    [Authored] internal AssetReferenceMode referenceMode;
    [Authored] internal PanelViewBase? viewTemplate;
    [Authored] internal PanelViewBaseComponentReference? viewTemplateRef;

    /// <summary>Whether the view's child "SafeArea" is fitted to the screen's safe area.</summary>
    public bool SupportsNotches => supportsNotches;

    /// <summary>Whether the panel is shown again when it is pushed while already visible.</summary>
    public bool AllowMultiPush => allowMultiPush;

    /// <summary>The view's template, loaded on first use; null when none is set.</summary>
    public virtual Task<PanelViewBase?> GetViewTemplateAsync() => referenceMode switch
    {
        AssetReferenceMode.Direct => Task.FromResult(viewTemplate),
        _ when viewTemplateRef is { Cached: { } loaded } => Task.FromResult<PanelViewBase?>(loaded),
        _ => LoadViewTemplate(),
    };

    public virtual IEnumerable<string> Check() =>
        referenceMode != AssetReferenceMode.Direct && viewTemplate != null ? ["It names its view by address, so viewTemplate must be empty."] : [];

    private async Task<PanelViewBase?> LoadViewTemplate() => viewTemplateRef == null ? null : await viewTemplateRef.LoadCached();

    public enum Visibility
    {
        /// <summary>Hides the panels below it.</summary>
        Opaque = 0,
        Transparent = 1,
    }
}

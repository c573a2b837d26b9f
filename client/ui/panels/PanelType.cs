using Trailvex.Client.Utility;

namespace Trailvex.Client.UI;

/// <summary>Names one screen, popup or toast: where its view comes from and how it behaves on a stack.</summary>
public class PanelType : Asset, IAuthoredCheck
{
    [Authored] internal bool supportsNotches;
    [Authored] internal bool allowMultiPush;
    public Visibility VisibilityType;
    [Authored] internal AssetReferenceMode referenceMode;
    [Authored] internal PanelViewBase? viewTemplate;
    [Authored] internal PanelViewBaseComponentReference? viewTemplateRef;

    /// <summary>Fits the view's child "SafeArea" to the part of the screen that nothing covers.</summary>
    public bool SupportsNotches => supportsNotches;

    /// <summary>Shows the panel again when it is pushed while it is on the screen.</summary>
    public bool AllowMultiPush => allowMultiPush;

    /// <summary>Null when the type names no view.</summary>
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

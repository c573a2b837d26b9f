using Trailvex.Client.Utility;

namespace Trailvex.Client.Screens;

/// <summary>A click handler that opens the change-name modal.</summary>
public class ChangeNameButton : Component
{
    internal PanelTypeAssetReference ChangeNamePanel = new(SettingsPanels.ChangeName);

    public void OnChangeNameButtonPressed() => ChangeNameHelper.OpenChangeNameModal(ChangeNamePanel).Forget();
}

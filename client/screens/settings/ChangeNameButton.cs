using Trailvex.Client.Utility;

namespace Trailvex.Client.Screens;

/// <summary>Lets any button offer a new name.</summary>
public class ChangeNameButton : Component
{
    internal PanelTypeAssetReference ChangeNamePanel = new(SettingsPanels.ChangeName);

    public void OnChangeNameButtonPressed() => ChangeNameHelper.OpenChangeNameModal(ChangeNamePanel).Forget();
}

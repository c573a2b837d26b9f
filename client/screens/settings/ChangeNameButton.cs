namespace Trailvex.Client;

/// <summary>Lets any button offer a new name.</summary>
public class ChangeNameButton : Component
{
    internal PanelTypeAssetReference ChangeNamePanel = new("panels/ChangeName");

    public void OnChangeNameButtonPressed() => ChangeNameHelper.OpenChangeNameModal(ChangeNamePanel).Forget();
}

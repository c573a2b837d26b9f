using Trailvex.Client.Datastore;

namespace Trailvex.Client.Store;

/// <summary>Disables a button while a flag of the data store is set.</summary>
public class DisableButtonVB : Component
{
    /// <summary>Defaults to the button on this object.</summary>
    internal Button? button;

    internal string path = DataPaths.storeDisabled;

    public void ButtonDisabledHandler(bool value) => (button ??= GetComponent<Button>())!.Interactable = !value;

    protected override void OnEnable() => DataStore.AddListener<bool>(path, ButtonDisabledHandler, init: true);
    protected override void OnDisable() => DataStore.RemoveListener<bool>(path, ButtonDisabledHandler);
}

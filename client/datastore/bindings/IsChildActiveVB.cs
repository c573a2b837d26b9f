namespace Trailvex.Client.Datastore;

/// <summary>Shows its object while a flag is set. Until the flag is written the object stays as it is.</summary>
public class IsChildActiveVB : DataStoreViewBinding
{
    public string path = "";

    /// <summary>Shows it while the flag is not set.</summary>
    public bool reverseLogic;

    protected override void Start() => Follow<bool>(path, flag => SceneObject.SetActive(flag != reverseLogic), init: false);
}

namespace Trailvex.Client.Datastore;

/// <summary>Activates only the child whose name is stored at the path.</summary>
public class SetChildActiveVB : DataStoreViewBinding
{
    public string path = "";

    /// <summary>Shows all others instead.</summary>
    public bool reverseLogic;

    /// <summary>The parent of the children. Defaults to this object.</summary>
    public RectTransform? targetTransform;

    protected override void Start()
    {
        targetTransform ??= Transform;
        Follow<string?>(path, Show, init: false);
    }

    private void Show(string? name)
    {
        for (var i = 0; i < targetTransform!.ChildCount; i++)
        {
            var child = targetTransform.GetChild(i).SceneObject;
            child.SetActive(child.Name == name != reverseLogic);
        }
    }
}

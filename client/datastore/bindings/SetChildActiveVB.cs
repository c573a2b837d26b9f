namespace Trailvex.Client.Datastore;

/// <summary>Shows the one child that bears the name written to the path.</summary>
public class SetChildActiveVB : DataStoreViewBinding
{
    public string path = "";

    /// <summary>Shows all others instead.</summary>
    public bool reverseLogic;

    /// <summary>The parent; its own object when the layout names none.</summary>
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

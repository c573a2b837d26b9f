namespace Trailvex.Engine;

public sealed class SceneObject : EngineObject
{
    public SceneObject(string name, RectTransform? parent = null) => throw new NotImplementedException();
    public RectTransform Transform => throw new NotImplementedException();
    public bool ActiveSelf => throw new NotImplementedException();
    public bool ActiveInHierarchy => throw new NotImplementedException();
    public void SetActive(bool active) => throw new NotImplementedException();
    public string Tag { get; set; } = "";
    public int Layer { get; set; }
    public string Path => throw new NotImplementedException();
    public T AddComponent<T>() where T : Component, new() => throw new NotImplementedException();
    public T? GetComponent<T>() => throw new NotImplementedException();
    public static SceneObject? Find(string name) => throw new NotImplementedException();
    public static SceneObject? FindByTag(string tag) => throw new NotImplementedException();
    public static T? FindAny<T>(bool includeInactive = false) => throw new NotImplementedException();
    public static void Destroy(EngineObject? o) => throw new NotImplementedException();
    public static void KeepAcrossScenes(SceneObject o) => throw new NotImplementedException();
    public static void SendText(string objectName, string method, string text) => throw new NotImplementedException();
}

namespace Trailvex.Client.Datastore;

/// <summary>Shows its object while a flag has the configured value; a missing flag is false.</summary>
public class IsActivePathBooleanComparisonVB : DataStoreViewBinding
{
    public string Path = "";
    public ComparisonValue Value;

    public enum ComparisonValue
    {
        IsFalse = 0,
        IsTrue = 1,
    }

    protected override void Start() =>
        Follow<bool?>(Path, flag => SceneObject.SetActive(Value == (flag == true ? ComparisonValue.IsTrue : ComparisonValue.IsFalse)), init: true);
}

/*
 * Combines two flags into one visibility. Start picks the target and follows both paths with the
 * same handler, which rereads both flags, so the order of writes does not matter. For a global
 * binding, Follow assigns the store that FirstValue and SecondValue use, so they depend on Start
 * having run.
 */
namespace Trailvex.Client.Datastore;

/// <summary>Shows an object while at least one of two flags is set.</summary>
public class TwoBooleansSetActiveVB : DataStoreViewBinding
{
    private static readonly ILog log = LogManager.GetLogger(nameof(TwoBooleansSetActiveVB));

    public string firstPath = "";
    public string secondPath = "";

    /// <summary>Shows it while neither is set.</summary>
    public bool reverseLogic;

    /// <summary>Defaults to this object.</summary>
    public RectTransform? targetTransform;

    public bool FirstValue
    {
        get => Store.Get<bool>(firstPath);
        set => Store.Set(firstPath, value);
    }

    public bool SecondValue
    {
        get => Store.Get<bool>(secondPath);
        set => Store.Set(secondPath, value);
    }

    protected override void Start()
    {
        targetTransform ??= Transform;
        // Both are checked first because Follow would skip a blank path alone and still subscribe
        // to the other.
        if (string.IsNullOrWhiteSpace(firstPath) || string.IsNullOrWhiteSpace(secondPath))
        {
            log.Error($"{nameof(TwoBooleansSetActiveVB)}: firstPath or secondPath is null or empty.");
            return;
        }

        Follow<bool>(firstPath, Refresh, init: true);
        Follow<bool>(secondPath, Refresh, init: true);
    }

    /// <summary>
    /// The argument is only one of the flags, so it is dropped. With true and false the OR gives
    /// true; reverseLogic then makes true != true, and the target hides.
    /// </summary>
    private void Refresh(bool _) => targetTransform!.SceneObject.SetActive((FirstValue || SecondValue) != reverseLogic);
}

namespace OskelShared.Package.Rules;

/// <summary>Sets the mission's next entry, or ends the game. The battle's driver installs the three hooks; they work on the index of the next entry.</summary>
public class ChangeObjectiveIndexTrigger : Trigger,
    IFiredIn<IGameContext>, IFiredIn<ISkillEffectContext>, IFiredIn<SkillContext>, IFiredIn<ObjectiveContext>, IFiredIn<ExpositionObjectiveContext>
{
    private static readonly ScopedHolder<Func<int>?> getObjectiveIndex = new(null);
    private static readonly ScopedHolder<Action<int>?> setObjectiveIndex = new(null);
    private static readonly ScopedHolder<Action?> endTheGame = new(null);

    public static Func<int>? GetObjectiveIndex { get => getObjectiveIndex.Value; set => getObjectiveIndex.Value = value; }
    public static Action<int>? SetObjectiveIndex { get => setObjectiveIndex.Value; set => setObjectiveIndex.Value = value; }
    public static Action? EndTheGame { get => endTheGame.Value; set => endTheGame.Value = value; }

    public ObjectiveIndexOperation Operation;
    public int Value;

    /// <summary>The editor's label for the value.</summary>
    public string ValueLabel => Operation == ObjectiveIndexOperation.SetObjectiveIndex ? "To" : "By";

    protected internal override void Fire<C>(C context)
    {
        var old = GetObjectiveIndex!();
        int index;
        switch (Operation)
        {
            case ObjectiveIndexOperation.SetObjectiveIndex:
                index = Value;
                break;
            case ObjectiveIndexOperation.IncrementObjectiveIndex:
                index = old + Value - 1;  // the index is already one past the current entry
                break;
            case ObjectiveIndexOperation.DecrementObjectiveIndex:
                index = old - Value - 1;
                break;
            default:
                EndTheGame!();
                return;
        }
        SetObjectiveIndex!(index);
        Tracelog.Current.Log("ChangeObjectiveIndexTrigger changed objective index from {OldIndex} to {NewIndex}", old, index);
    }
}

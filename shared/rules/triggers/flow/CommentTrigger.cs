/*
 * Keeps a note in a trigger list among triggers that act; MultiTrigger and GenericMultiTrigger
 * drop it when they combine several entries, and firing one that is left does nothing.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Rules;

/// <summary>A note of the content's author. Firing it does nothing.</summary>
public class CommentTrigger : Trigger, IFiredInBattle,
    IFiredIn<IEternalPlayerContext>, IFiredIn<IEternalQuestLineContext>, IFiredIn<IEternalQuestContext>, IFiredIn<IEternalQuestTaskContext>,
    IFiredIn<IEternalGameEventContext>, IFiredIn<IEternalGameEventTaskContext>
{
    [JsonIgnore] public string CommentText = "";
    [NotAuthored] public bool Editing;

    [JsonIgnore]
    public string ReadonlyCommentText
    {
        get => CommentText;
        // Discards the value, so an assignment leaves CommentText as it was.
        set { }
    }

    [JsonIgnore] public string EditingButtonText => Editing ? "Done Editing" : "Edit Comment";

    public void ToggleEditing() => Editing = !Editing;

    protected internal override void Fire<C>(C context) { }
}

/*
 * Looks up the battle of the firing context and removes the characters in it that are INpcContext;
 * others stay.
 */
namespace OskelShared.Package.Rules;

/// <summary>Takes every enemy out of the battle.</summary>
public class RemoveAllNPCsTrigger : Trigger, IFiredByCharacters
{
    protected internal override void Fire<C>(C context)
    {
        // GameOf is null once the firing character has left its battle; then nothing is removed or
        // logged.
        if (ContextOwners.GameOf(context) is not { } game)
            return;
        foreach (var npc in game.Characters.OfType<INpcContext>())
            game.RemoveCharacter(npc);
        Tracelog.Current.Log("RemoveAllNPCsTrigger All NPCs were removed.");
    }
}

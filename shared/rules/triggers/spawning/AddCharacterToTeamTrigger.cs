/*
 * Evaluates an authored value against the team's own context and hands the resulting character to
 * the team; a null result is logged and leaves the team unchanged.
 */
namespace OskelShared.Package.Rules;

/// <summary>Puts a character into the team.</summary>
public class AddCharacterToTeamTrigger : ITrigger<ITeamContext>
{
    [DynamicContext, CharacterContextValue] public IValue? CharacterToAdd;

    public void Fire(ITeamContext teamCtx)
    {
        using var trace = Tracelog.Current.StartNewContext("AddCharacterToTeamTrigger");
        // The type argument is explicit so that the value is evaluated as for a character, not a
        // team. An unset CharacterToAdd throws in ProvideIn and never reaches the log below.
        if (((CharacterContextValue?)CharacterToAdd.ProvideIn<ICharacterContext>(teamCtx))?.Value is not { } character)
        {
            Tracelog.Current.Log("Failed to add character context to team. Null character context supplied.");
            return;
        }
        teamCtx.AddTeamMember(character);
        Tracelog.Current.Log("Successfully added character to team.");
    }
}

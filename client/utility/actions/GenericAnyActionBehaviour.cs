/*
 * Runs the configured actions in list order, each awaited before the next starts. Callers either
 * await ExecuteActionsAsync or start it through FireAndForgetExecutingActions, which returns
 * without waiting. A null or empty list only logs a warning.
 */
namespace Trailvex.Client.Utility;

/// <summary>Runs a list of actions one after the other when a control or an animation asks for it.</summary>
public class GenericAnyActionBehaviour : Component
{
    private static readonly ILog log = LogManager.GetLogger(nameof(GenericAnyActionBehaviour));

    public List<AnyAction?>? actionsToPerform = [];

    public async FrameTask ExecuteActionsAsync()
    {
        if (actionsToPerform is not { Count: > 0 } actions)
        {
            log.Warn($"{nameof(ExecuteActionsAsync)} List of actions is {(actionsToPerform == null ? "null" : "empty")}. Nothing will happen.");
            return;
        }

        log.Debug($"{nameof(ExecuteActionsAsync)} Attempting to execute {actions.Count} configured actions.");
        // An action that throws ends the loop: those after it don't run and neither closing log
        // line is written. Null entries are skipped here and reported once, after the loop.
        foreach (var action in actions)
            if (action != null)
                await action.ExecuteActionAsync();

        if (actions.Contains(null))
            log.Warn($"{nameof(ExecuteActionsAsync)} Attempted to execute all actions, but some actions were null and were skipped.");
        else
            log.Debug($"{nameof(ExecuteActionsAsync)} Successfully executed {actions.Count} actions.");
    }

    public void FireAndForgetExecutingActions() => ExecuteActionsAsync().Forget();

    /// <summary>For trying the actions out by hand.</summary>
    public void TestExecutingActions() => FireAndForgetExecutingActions();
}

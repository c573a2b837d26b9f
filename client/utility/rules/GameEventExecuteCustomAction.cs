using System.Diagnostics.CodeAnalysis;
using Trailvex.Client.Events;

namespace Trailvex.Client.Utility;

/// <summary>Runs a custom action of a game event on the backend, as its layout has set it up.</summary>
public class GameEventExecuteCustomAction : Component
{
    public GameEventGameDataAssetReference TargetGameEvent = null!;

    /// <summary>One of the game event's custom actions.</summary>
    public string ActionId = "";

    public CustomActionParameterInput[] ParameterInputs = [];

    /// <summary>Awaited one after the other, after <see cref="OnCustomActionSuccessfullyExecuted"/>.</summary>
    public List<ExecuteSuccessAsyncEvent>? OnCustomActionSuccessfullyExecutedAsync = [];

    /// <summary>Awaited one after the other, after <see cref="OnErrorExecutingCustomAction"/>.</summary>
    public List<ExecuteFailureAsyncEvent>? OnErrorExecutingCustomActionAsync = [];

    public delegate FrameTask ExecuteSuccessAsyncEvent();
    public delegate FrameTask ExecuteFailureAsyncEvent(Exception error);

    public BoundEvent OnCustomActionSuccessfullyExecuted { get; } = new();

    /// <summary>Also raised when something that follows a success fails.</summary>
    public BoundEvent<Exception> OnErrorExecutingCustomAction { get; } = new();

    public int SomeProperty => 1;

    public int SomeTest() => 1;

    public void Execute() => ExecuteAsync().Forget();

    /// <summary>A failure goes to the failure events, not to the caller.</summary>
    public FrameTask ExecuteAsync() => InternalExecuteAsync();

    /// <inheritdoc cref="ExecuteAsync"/>
    [SuppressMessage("Usage", "CA2201", Justification = "The same exception as using the null would raise, with a message that names it.")]
    public async FrameTask InternalExecuteAsync()
    {
        var parameters = ParameterInputs.ToDictionary(input => input.ParameterName, input => input.ProvideParameterValue());
        try
        {
            var gameEvent = await TargetGameEvent.LoadCached();
            var action = gameEvent.CustomActions.Find(action => action.ActionId == ActionId)
                ?? throw new NullReferenceException(
                    $"Custom action not found with id {ActionId} for game event \"{gameEvent.Id}\". This behavior is configured incorrectly.");
            await EventsController.Instance.ExecuteCustomAction(gameEvent, action, parameters);

            OnCustomActionSuccessfullyExecuted.Invoke();
            foreach (var handler in OnCustomActionSuccessfullyExecutedAsync ?? [])
                await handler();
        }
        catch (Exception e) when (e is not OperationCanceledException)
        {
            OnErrorExecutingCustomAction.Invoke(e);
            foreach (var handler in OnErrorExecutingCustomActionAsync ?? [])
                await handler(e);
        }
    }
}

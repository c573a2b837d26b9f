/*
 * Sends step samples to the backend with the session ticket read at the time of the call. Failures
 * reach the caller as exceptions, so the caller decides what happens to the samples.
 */
using Trailvex.Client.Host;
using Trailvex.Client.Player;

namespace Trailvex.Client.Events;

/// <summary>Makes the backend call of step counting.</summary>
public class StepCounterService : GameService<StepCounterService>
{
    /// <summary>
    /// Added to the codes that CallFunction is given to retry: a concurrent edit is a collision
    /// with another write, so repeating the call can succeed.
    /// </summary>
    private static readonly List<PlayFabErrorCode> AdditionalStepRegistrationRetryErrors = [PlayFabErrorCode.ConcurrentEditError];

    /// <exception cref="RequestErrorException">The request fails.</exception>
    public FrameTask<RegisterStepSamplesResponse> RegisterCollectedStepSamplesAsync(List<StepCountSample> samples) => CallFunction(
        StepFunctions.RegisterStepCountSamples,
        new RegisterStepSamplesRequest { SessionTicket = AuthenticationManagementController.Instance.SessionTicket, Samples = samples },
        additionalErrors: AdditionalStepRegistrationRetryErrors);
}

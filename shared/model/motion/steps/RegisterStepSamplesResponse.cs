/*
 * Answers a batch of step samples with a total count and an optional game events response.
 */
namespace OskelShared.Package.Model.Motion;

public class RegisterStepSamplesResponse : BaseJsonObject
{
    public ulong TotalStepCount { get; set; }
    public GetGameEventsResponse? GameEventsResponse { get; set; }
}

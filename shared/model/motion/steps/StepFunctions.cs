/*
 * Binds the step sample request and response types into one shared cloud function definition.
 */
namespace OskelShared.Package.Model.Motion;

public static class StepFunctions
{
    public static readonly CloudFunction<RegisterStepSamplesRequest, RegisterStepSamplesResponse> RegisterStepCountSamples = new();
}

namespace OskelShared.Package.Model.Motion;

/// <summary>The cloud function of step counting.</summary>
public static class StepFunctions
{
    public static readonly CloudFunction<RegisterStepSamplesRequest, RegisterStepSamplesResponse> RegisterStepCountSamples = new();
}

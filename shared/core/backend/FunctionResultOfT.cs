namespace OskelShared.Package.Core;

/// <summary>The body of a cloud function's answer with the function's record.</summary>
public class FunctionResult<Tbody> : FunctionResult
{
    public Tbody? Result { get; set; }
}

using System.Runtime.CompilerServices;

namespace OskelShared.Package.Core;

/// <summary>Declares a cloud function for client and service. It is named after the static field that holds it.</summary>
public sealed class CloudFunction<TRequest, TResponse>([CallerMemberName] string name = "") : CloudFunction(name) where TRequest : BaseJsonObject
{
    public ExecuteFunctionRequest With(TRequest? request) => new() { FunctionName = Name, FunctionParameter = request };
}

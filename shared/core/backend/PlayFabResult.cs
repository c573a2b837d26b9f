namespace OskelShared.Package.Core;

/// <summary>A backend call's answer, or its error.</summary>
public class PlayFabResult<T> where T : class
{
    public T? Result;
    public PlayFabError? Error;
}

/*
 * Fixes the request and answer types that the client's call and the server's function share.
 */
namespace OskelShared.Package.Model;

public static class GreetingFunctions
{
    public static readonly CloudFunction<GreetRequest, string> Greet = new();
}

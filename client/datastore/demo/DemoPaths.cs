/*
 * Holds the keys that DemoModel writes and DemoScene binds to, so that both sides agree.
 */
namespace Trailvex.Client.Datastore;

public static class DemoPaths
{
    public const string Test = "demo.test";
    public const string Test1 = "demo.test1";
    public const string Test2 = "demo.test2";
    public const string TestBool = "demo.test.bool";
    public const string Menu = "demo.menu";
}

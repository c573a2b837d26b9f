/*
 * Finds by reflection the public static fields whose type derives from CloudFunction and requires
 * their names to match those ApiHandler serves, so a name missing or doubled on either side fails.
 */
using System.Reflection;

namespace Trailvex.Server.Tests;

public sealed class CloudFunctionTests
{
    [Fact]
    public void Every_declared_function_is_served()
    {
        var declared = typeof(CloudFunction).Assembly.GetExportedTypes()
            .SelectMany(type => type.GetFields(BindingFlags.Public | BindingFlags.Static))
            .Where(field => field.FieldType.IsSubclassOf(typeof(CloudFunction)))
            .Select(field => ((CloudFunction)field.GetValue(null)!).Name);

        Assert.Equal(declared.Order(), ApiHandler.FunctionNames.Order());
    }
}

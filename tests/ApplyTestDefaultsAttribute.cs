using System.Reflection;
using Trailvex.Engine;
using Xunit.v3;

[assembly: Trailvex.Tests.ApplyTestDefaults]

namespace Trailvex.Tests;

/// <summary>Gives every test the same date and seed, also one without a <see cref="TestHost"/>.</summary>
[AttributeUsage(AttributeTargets.Assembly)]
internal sealed class ApplyTestDefaultsAttribute : BeforeAfterTestAttribute
{
    public override void Before(MethodInfo methodUnderTest, IXunitTest test) => TestDefaults.Apply();
}

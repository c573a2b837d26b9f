/*
 * Tests what lies on disk: the database and its upgrade, backup and damage, the content files,
 * file rights, and the remembered port. Every test gets an empty temporary folder, which Dispose
 * deletes, and Options points a service at it. Refusals at the start are checked either through
 * the exception of StartAsync or by running the service as a process and reading its exit code and
 * errors. Damage prepares the broken databases.
 */
using System.Diagnostics;
using System.Net;
using System.Net.Sockets;
using System.Runtime.Versioning;

namespace Trailvex.Server.Tests;

/// <summary>The data folder, and how the service handles a damaged or newer one.</summary>
public sealed class StorageTests : IDisposable
{
    /// <summary>
    /// xUnit creates a new instance of the class for each test case, so no two of them share this
    /// folder.
    /// </summary>
    private readonly string folder = Directory.CreateTempSubdirectory("trailvex-storage-").FullName;

    private string DatabaseFile => Path.Combine(folder, "service.db");
    private GameServiceOptions Options => new() { DataFolder = folder, ContentFolder = Repository.Content, Time = new ServiceClock() };

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Theory]
    [InlineData("newer", "was written by a newer version")]
    [InlineData("garbage", "is damaged")]
    [InlineData("half", "is damaged")]
    [InlineData("table overwritten", "is damaged")]
    [InlineData("table dropped", "is damaged")]
    public void A_file_that_can_not_be_served_is_refused_with_a_sentence_and_left_alone(string damage, string words)
    {
        Damage(damage);
        // Read after the damage is done, so the comparison below shows that the refused start
        // changed nothing, not even by trying to repair or migrate the file.
        var before = File.ReadAllBytes(DatabaseFile);

        var (exitCode, errors) = ServiceProcess.RunUntilRefused(folder);

        Assert.Equal(1, exitCode);
        Assert.StartsWith($"The database {DatabaseFile} {words}", Assert.Single(errors));
        Assert.Equal(before, File.ReadAllBytes(DatabaseFile));
    }

    [Fact]
    public async Task A_broken_content_file_is_named_in_one_sentence()
    {
        var content = Directory.CreateDirectory(Path.Combine(folder, "content")).FullName;
        File.WriteAllText(Path.Combine(content, "Broken.json"), """{ "$type": "Gear", "$labels": ["game-data"], "Colour": 1 }""");

        var refusal = await Assert.ThrowsAsync<IOException>(() => GameService.StartAsync(Options with { ContentFolder = content }));

        // A dot doesn't match a line break, so the whole message has to be one line that names the
        // file.
        Assert.Matches(@"\AThe game's content .*Broken.*\z", refusal.Message);
    }

    [Fact]
    public void Two_content_files_with_one_id_are_named_in_one_sentence()
    {
        var content = Directory.CreateDirectory(Path.Combine(folder, "content")).FullName;
        foreach (var name in new[] { "Old", "New" })
            File.WriteAllText(Path.Combine(content, $"{name}.json"), """{ "$type": "GameDataTag", "$labels": ["game-data"], "id": "one" }""");

        var (exitCode, errors) = ServiceProcess.RunUntilRefused(Path.Combine(folder, "data"), content);

        // New comes before Old although it was written second, so the message doesn't depend on
        // the order in which the files were created.
        Assert.Equal((1, $"New.json and Old.json in {content} have the same id, one."), (exitCode, Assert.Single(errors)));
    }

    [Fact]
    public void A_build_removes_copies_of_deleted_content()
    {
        var copies = Directory.CreateDirectory(Path.Combine(folder, "content", "items")).FullName;
        // The content has an item file of this name, so this copy must stay; the other has no
        // counterpart and must go.
        File.WriteAllText(Path.Combine(copies, "Pulse.json"), "");
        File.WriteAllText(Path.Combine(copies, "Deleted.json"), "");

        using var build = Process.Start(new ProcessStartInfo("dotnet")
        {
            ArgumentList = { "msbuild", Path.Combine(Repository.Content, "..", "Directory.Build.targets"), "-t:RemoveStaleContent", $"-p:PublishDir={folder}" },
            RedirectStandardOutput = true,
        })!;
        // Read to the end before waiting for the exit: a build that fills the pipe would otherwise
        // block, and both sides would wait for each other.
        var output = build.StandardOutput.ReadToEnd();
        build.WaitForExit();

        Assert.True(build.ExitCode == 0, output);
        Assert.Equal(["Pulse.json"], Directory.GetFiles(copies).Select(Path.GetFileName));
    }

    [Fact]
    public void A_file_of_the_first_version_is_brought_up_to_date()
    {
        // Has to be closed again before the Database opens the same file, which is when the
        // missing migrations are applied.
        using (var old = new Sql(DatabaseFile, readOnly: false))
            Migrations.Apply(old, upTo: 1);

        using var database = new Database(folder);

        Assert.Equal(Migrations.Latest, database.Read(sql => sql.Count("PRAGMA user_version")));
    }

    [Fact]
    public async Task A_backup_of_a_running_service_can_be_served()
    {
        await using var service = await TestService.Start();
        var ada = await service.NewPlayer();
        // VACUUM INTO writes a consistent copy even while the service has the file open. The copy
        // lands in this test's own folder, so the restored service can run beside the first.
        using (var beside = new Sql(Path.Combine(service.Options.DataFolder, "service.db"), readOnly: true))
            beside.Execute("VACUUM INTO $1", DatabaseFile);

        await using var restored = await GameService.StartAsync(Options);

        Assert.Equal(ada.Id, (await TestPlayer.LogIn(restored.Address, ada.Device)).Id);
    }

    [Fact]
    public async Task Variables_that_can_not_be_read_are_not_overwritten()
    {
        await using var service = await TestService.Start();
        var ada = await service.NewPlayer();
        // The JSON breaks off in the middle of a name.
        service.World.Database.Write(sql => sql.Execute("INSERT OR REPLACE INTO variables (player, content) VALUES ($1, '{\"Integer')", ada.Id));
        // Drops what the service holds in memory, so that the next look has to read the row.
        await service.Restart();

        // Loading fails instead of going on with empty variables, as the next save would then
        // replace what might still be recovered.
        var failure = await Assert.ThrowsAsync<InvalidDataException>(() => ada.Look(player => player.PlayerLevel));

        Assert.Contains(ada.Id, failure.Message);
    }

    [Fact, UnsupportedOSPlatform("windows")]
    public async Task Nobody_but_the_owner_can_read_the_data()
    {
        Assert.SkipWhen(OperatingSystem.IsWindows(), "Windows has no such file modes.");
        // All the bits except the owner's three.
        const UnixFileMode others = ~(UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);
        // Opens the folder to others first, so the test passes only if the service takes those
        // rights away itself.
        File.SetUnixFileMode(folder, File.GetUnixFileMode(folder) | UnixFileMode.OtherRead | UnixFileMode.OtherExecute);
        await using var service = await GameService.StartAsync(Options);

        // Leaves a file in the mail folder, as it contains a link that is nobody else's business.
        service.World.Mail.Send(() => new("ada@example.org", "Hello", "A link", "http://localhost"));
        await service.World.Mail.Sent();

        // The pattern also matches the files that SQLite may keep beside the database, which hold
        // the same data.
        string[] secrets = [folder, .. Directory.GetFiles(folder, "service.db*"), Assert.Single(Directory.GetFiles(Path.Combine(folder, "mail")))];
        Assert.All(secrets, path => Assert.Equal(UnixFileMode.None, File.GetUnixFileMode(path) & others));
    }

    /// <summary>Only its owner could change them, and each call would fail on a file that belongs to somebody else.</summary>
    [Fact, UnsupportedOSPlatform("windows")]
    public void A_telemetry_file_keeps_the_rights_that_it_was_given()
    {
        Assert.SkipWhen(OperatingSystem.IsWindows(), "Windows has no such file modes.");
        const UnixFileMode owner = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        var file = Path.Combine(folder, "events");
        var telemetry = new Telemetry(file);

        telemetry.Add("ada", ["first"]);
        Assert.Equal(owner, File.GetUnixFileMode(file));
        // Stands for an owner who lets a group read along. The second Add has to append without
        // setting the rights back.
        File.SetUnixFileMode(file, owner | UnixFileMode.GroupRead);
        telemetry.Add("ada", ["second"]);

        Assert.Equal(owner | UnixFileMode.GroupRead, File.GetUnixFileMode(file));
        Assert.Equal(2, File.ReadAllLines(file).Length);
    }

    [Fact]
    public async Task The_port_stays_the_same_while_it_is_free()
    {
        var port = await PortOfAStart();
        // The first service has stopped by now, so its port is free and has to be taken again.
        Assert.Equal(port, await PortOfAStart());

        // Occupies the port, so the next start has to move to another instead of failing.
        using var other = new TcpListener(IPAddress.Loopback, port);
        other.Start();
        Assert.NotEqual(port, await PortOfAStart());

        async Task<int> PortOfAStart()
        {
            await using var service = await GameService.StartAsync(Options);
            return service.Address.Port;
        }
    }

    /// <summary>
    /// Creates a sound database and then spoils it in the given way. The two cases made with SQL
    /// leave the bytes alone afterwards.
    /// </summary>
    private void Damage(string how)
    {
        long tableStart;
        using (var database = new Database(folder))
        {
            // SQLite numbers its pages from 1, so page n starts at (n - 1) * page size: root page
            // 5 with pages of 4096 bytes gives 16384. This has to be read before the table is
            // dropped.
            tableStart = database.Read(sql => (sql.Count("SELECT rootpage FROM sqlite_schema WHERE name = 'items'") - 1) * sql.Count("PRAGMA page_size"));
            if (how is "newer" or "table dropped")
                database.Write(sql => sql.Execute(how == "newer" ? "PRAGMA user_version = 999" : "DROP TABLE items"));
        }
        // The database is closed by now, so nothing else writes to the file. OpenWrite keeps the
        // existing content.
        using var file = File.OpenWrite(DatabaseFile);
        if (how == "half")
            file.SetLength(file.Length / 2);
        // At 0 the text destroys the file's header. At the table's root page the header stays
        // intact, so the damage shows only to a check that looks further.
        file.Position = how == "garbage" ? 0 : tableStart;
        if (how is "garbage" or "table overwritten")
            file.Write("This is not what a database looks like."u8);
    }
}

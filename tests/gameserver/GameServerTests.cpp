#include "engine/reflection/Json.hpp"
#include "engine/storage/Files.hpp"
#include "gameserver/BalanceTables.hpp"
#include "gameserver/Database.hpp"
#include "gameserver/HttpFront.hpp"
#include "support/LogCapture.hpp"
#include "support/RefusingDisk.hpp"

#include <gmock/gmock.h>
#include <httplib.h>

#include <fstream>
#include <unistd.h>

using namespace GameServers;
using engine::Json;
using testing::ElementsAre;

namespace {

class LocalServer : public testing::Test {
protected:
    GameServer Server{{.ServerKey = "key"}};

    std::string LogIn(const std::string& device) {
        const HttpReply reply = Server.Handle({.Method = "POST",
                                               .Path = "/v2/account/authenticate/device",
                                               .Headers = {{"authorization", BasicAuthorization("key")}},
                                               .Body = Json{{"id", device}}.dump()});
        return Json::parse(reply.Body).value("token", "");
    }
    HttpReply Send(const std::string& token, const std::string& method, const std::string& path,
                   const std::string& body) {
        return Server.Handle({.Method = method,
                              .Path = path,
                              .Headers = {{"authorization", "Bearer " + token}},
                              .Body = body});
    }
    HttpReply Rpc(const std::string& token, const std::string& name, const std::string& payload) {
        return Send(token, "POST", "/v2/rpc/" + name, Json(payload).dump());
    }
};

TEST(Database, SaysWhenThereIsNoRoomLeft) {
    Database database({});
    database.Execute("CREATE TABLE notes (note TEXT); PRAGMA max_page_count = 4");
    EXPECT_THROW(database.Prepare("INSERT INTO notes VALUES (?)").Bind(std::string(100'000, 'x')).Run(),
                 NotWrittenError);
}

TEST_F(LocalServer, AnswersBadInputWithAClearErrorAndChangesNothing) {
    const std::string neighbour = LogIn("the-neighbours-device");
    const std::string neighbourId =
        Json::parse(Send(neighbour, "GET", "/v2/account", "").Body)["user"]["id"].get<std::string>();
    const std::string token = LogIn("the-players-device");
    Server.SetBalance("money", 10);
    Server.StoreObject("Game", "Test", R"({"Level":1})");

    struct Case {
        std::string Token, Method, Path, Body;
        int Status;
        std::string Message;
    };
    const auto rpc = [&](const std::string& name, const std::string& payload, int status,
                         const std::string& message) {
        return Case{token, "POST", "/v2/rpc/" + name, Json(payload).dump(), status, message};
    };
    const std::string foreign = R"({"collection": "Game", "key": "Test", "user_id": ")" + neighbourId + "\"";
    std::string crowded = R"({"changeset": {"0": 1)", longBatch = "[7";
    for (int more = 1; more <= 1000; ++more)
        crowded += ", \"" + std::to_string(more) + "\": 1";
    crowded += "}}";
    for (int more = 1; more <= 100; ++more)
        longBatch += ", 7";
    longBatch += "]";
    const std::vector<Case> cases{
        {"", "GET", "/v2/account", "", 401, "login"},
        {token, "GET", "/v2/elsewhere\xff", "", 404, "nothing"},
        {token, "POST", "/v2/rpc/update_wallet", "{\"changeset", 400, "no valid JSON"},
        {token, "POST", "/v2/rpc/update_wallet", "{}", 400, "one text"},
        {token, "POST", "/v2/rpc/update_wallet", std::string(GameServer::LargestBody + 1, 'x'), 413,
         "too large"},
        {token, "PUT", "/v2/storage/delete", R"({"object_ids": [)" + foreign + "}]}", 403, "another player"},
        {token, "PUT", "/v2/storage/delete", R"({"object_ids": [7]})", 400, "collection"},
        {token, "PUT", "/v2/account", "[]", 400, "no JSON object"},
        rpc("explode", "", 404, "no function explode"),
        rpc("update_wallet", "[1]", 400, "no JSON object"),
        rpc("update_wallet", R"({"changeset": [5]})", 400, "changeset"),
        rpc("update_wallet", R"({"changeset": {"crown": 1, "money": -11}})", 200, "not enough money"),
        rpc("update_wallet", R"({"changeset": {"money": 1.5}})", 200, "no whole number"),
        rpc("update_wallet", R"({"changeset": {"money": 18446744073709551615}})", 200, "no whole number"),
        rpc("update_wallet", R"({"changeset": {"money": 9223372036854775807}})", 200, "not enough money"),
        rpc("update_wallet", crowded, 400, "no valid JSON"),
        rpc("storage_single_write", R"({"collection": "Game", "key": "Test", "value": 3})", 200, "no object"),
        rpc("storage_single_write", foreign + R"(, "value": {}})", 403, "another player"),
        rpc("batch_update",
            R"([{"RPCName": "update_wallet", "RPCPayload": "{\"changeset\":{\"money\":5}}"}, 7])", 400,
            "RPCName"),
        rpc("batch_update", longBatch, 400, "too many"),
    };
    for (const Case& each : cases) {
        const HttpReply reply = Send(each.Token, each.Method, each.Path, each.Body);
        EXPECT_EQ(reply.Status, each.Status) << each.Path << " " << each.Message;
        EXPECT_THAT(reply.Body, testing::HasSubstr(each.Message));
        EXPECT_FALSE(Json::parse(reply.Body, nullptr, false).is_discarded()) << reply.Body;
    }
    EXPECT_EQ(Server.Balance("money"), 10);
    EXPECT_EQ(Server.Balance("crown"), 0);
    EXPECT_EQ(Server.StoredObject("Game", "Test"), R"({"Level":1})");
}

TEST_F(LocalServer, KeepsPlayersApart) {
    const std::string first = LogIn("the-first-device"), second = LogIn("the-second-device");
    Rpc(first, "storage_single_write", R"({"collection": "Game", "key": "Test", "value": {"Level": 1}})");
    const std::string wanted = R"({"collection": "Game", "key": "Test"})";
    EXPECT_THAT(Rpc(first, "storage_single_read", wanted).Body, testing::HasSubstr("Level"));
    EXPECT_THAT(Rpc(second, "storage_single_read", wanted).Body, testing::HasSubstr("absent"));
    for (const std::string& player : {first, second}) { // the same claim, and all that there is is spent
        for (const auto& [claim, money] : {std::pair("kingdom 1", "5"), std::pair("price 1", "-5")}) {
            const HttpReply reply = Server.Handle(
                {.Method = "POST",
                 .Path = "/v2/rpc/update_wallet",
                 .Headers = {{"authorization", "Bearer " + player},
                             {"x-call-id", claim},
                             {"x-call-is-claim", "true"}},
                 .Body = Json(R"({"changeset": {"money": )" + std::string(money) + "}}").dump()});
            EXPECT_THAT(reply.Body, testing::HasSubstr(*money == '5' ? R"(\"updated\":{\"money\":5})"
                                                                     : R"(\"updated\":{\"money\":0})"));
        }
    }
}

TEST_F(LocalServer, AnswersWhileManyOthersStaySilent) {
    const HttpFront front(Server, 0);
    std::vector<int> silent(200);
    sockaddr_in address{.sin_family = AF_INET, .sin_port = htons(std::uint16_t(front.Port()))};
    address.sin_addr.s_addr = htonl(INADDR_LOOPBACK);
    for (int& connection : silent) {
        connection = socket(AF_INET, SOCK_STREAM, 0);
        ASSERT_EQ(connect(connection, reinterpret_cast<const sockaddr*>(&address), sizeof address), 0);
    }
    httplib::Client client("127.0.0.1", front.Port());
    client.set_read_timeout(15); // even eight at a time they would take longer
    EXPECT_TRUE(client.Get("/v2/account"));
    for (const int connection : silent)
        close(connection);
}

TEST_F(LocalServer, RefusesOverTheNetworkWhatItRefusesInside) {
    const HttpFront front(Server, 0);
    httplib::Client client("127.0.0.1", front.Port());
    const auto large = client.Post("/v2/rpc/update_wallet", std::string(GameServer::LargestBody + 1, 'x'),
                                   "application/json");
    ASSERT_TRUE(large);
    EXPECT_EQ(large->status, 413);
    EXPECT_TRUE(Json::parse(large->body).contains("message"));
    const auto stranger = client.Get("/v2/account");
    ASSERT_TRUE(stranger);
    EXPECT_EQ(stranger->status, 401);
    EXPECT_THROW(HttpFront(Server, front.Port()), std::runtime_error);
}

TEST_F(LocalServer, LetsNoPlayerFillTheDisk) {
    const std::string greedy = LogIn("the-greedy-device"), other = LogIn("the-other-device");
    const auto save = [&](const std::string& player, int number) {
        const Json object{{"collection", "Game"},
                          {"key", std::to_string(number)},
                          {"value", {{"Text", std::string(200'000, 'x')}}}};
        return Rpc(player, "storage_single_write", object.dump()).Status;
    };
    int kept = 0;
    while (kept < 200 && save(greedy, kept) == 200)
        ++kept;
    EXPECT_GT(kept, 80);
    EXPECT_LT(kept, 100);
    for (int times = 0; times < 200; ++times) // the same object takes no more room
        ASSERT_EQ(save(other, 0), 200) << times;
}

TEST(BalanceTables, ReadQuotedCellsAndLineBreaksOfAllKinds) {
    EXPECT_THAT(ParseCsv("ID,Text\r\n1,\"a, \"\"b\"\"\nc\"\r\n\r\n2,\n,x"),
                ElementsAre(ElementsAre("ID", "Text"), ElementsAre("1", "a, \"b\"\nc"), ElementsAre("2", ""),
                            ElementsAre("", "x")));
    EXPECT_THAT(ParseCsv("\xEF\xBB\xBFID\n\"\"\n"), ElementsAre(ElementsAre("ID")));
    EXPECT_THAT(ParseCsv(""), ElementsAre());
}

TEST(BalanceTables, MakeOneDocument) {
    const std::filesystem::path folder = testing::TempDir() + "cardkeep-tables-" + std::to_string(getpid());
    engine::WriteFile(folder / "Balance.Game.csv", "StartMoney,Shop\n500,true\n");
    engine::WriteFile(folder / "Bots.Definition.csv", "ID,Name\n");
    engine::WriteFile(folder / "gifts/Bots.Definition.csv", "ID,Name\n7,Ann\n"); // a feature's rows
    engine::WriteFile(folder / "notes.txt", "no table");
    EXPECT_EQ(
        BalanceDocument(ReadTables(folder)),
        R"({"isSucceeded":true,"resultDescription":"","resultData":{)"
        R"("Balance.Game":[{"StartMoney":"500","Shop":"true"}],"Bots.Definition":[{"ID":"7","Name":"Ann"}]}})");
    engine::WriteFile(folder / "gifts/Balance.Game.csv", "Shop\nfalse\n");
    EXPECT_THROW(ReadTables(folder), std::runtime_error) << "the columns differ";
    std::filesystem::remove_all(folder);
}

TEST_F(LocalServer, RefusesWhatIsNestedTooDeep) {
    const std::string token = LogIn("the-players-device");
    const std::string deep = std::string(100'000, '[') + std::string(100'000, ']');
    for (const std::string& payload :
         {deep, R"({"collection": "Game", "key": "Test", "value": {"a": )" + deep + "}}"})
        EXPECT_EQ(Rpc(token, "storage_single_write", payload).Status, 400);
    EXPECT_EQ(Send(token, "POST", "/v2/rpc/storage_single_write", deep).Status, 400);
}

TEST_F(LocalServer, GrantsAPlayersFirstCoinsOnce) {
    const std::string token = LogIn("the-players-device");
    const std::string grant = R"({"changeset": {"money": 500}, "metadata": {"StartConfig": "Set"}})";
    EXPECT_THAT(Rpc(token, "update_wallet", grant).Body, testing::HasSubstr("500"));
    Rpc(token, "update_wallet", R"({"changeset": {"money": -100}, "metadata": {"Bet": ""}})");
    const Json answer =
        Json::parse(Json::parse(Rpc(token, "update_wallet", grant).Body)["payload"].get<std::string>());
    EXPECT_TRUE(answer["IsSucceeded"].get<bool>());
    EXPECT_EQ(answer["ResultData"]["updated"]["money"], 400);
    EXPECT_EQ(Server.Balance("money"), 400);
}

TEST_F(LocalServer, TakesTablesForThisRunAlone) {
    Server.SetTable("Gifts.Main", "Day,Gift\n1,\"a, b\"\n2,c\n");
    Server.SetRow("Gifts.Main", "2,d");
    Server.SetRow("Gifts.Main", "3,e");
    EXPECT_EQ(Server.TableText("Gifts.Main"), "Day,Gift\n1,\"a, b\"\n2,d\n3,e\n");
    EXPECT_THAT(Rpc(LogIn("the-players-device"), "get_config_items_by_version", "{}").Body,
                testing::HasSubstr("Gifts.Main"));
}

// A player's data in a file that is damaged between two runs, or while the server runs.
class ServerFile : public testing::Test {
protected:
    ~ServerFile() override { std::filesystem::remove_all(Folder); }
    static HttpReply LogIn(GameServer& server, const std::string& device) {
        return server.Handle({.Method = "POST",
                              .Path = "/v2/account/authenticate/device",
                              .Headers = {{"authorization", BasicAuthorization("")}},
                              .Body = Json{{"id", device}}.dump()});
    }
    static HttpReply EarnCoin(GameServer& server, const HttpReply& login) {
        const std::string token = Json::parse(login.Body)["token"].get<std::string>();
        return server.Handle({.Method = "POST",
                              .Path = "/v2/rpc/update_wallet",
                              .Headers = {{"authorization", "Bearer " + token}},
                              .Body = Json(R"({"changeset": {"money": 1}})").dump()});
    }
    // His coins after this run, in which he earns one. His device may have forgotten who it is.
    std::int64_t Play(const std::string& device, const std::function<void()>& meanwhile = {}) {
        GameServer server({.DataFile = File, .IsForOnePlayer = true});
        const HttpReply login = LogIn(server, device);
        if (meanwhile)
            meanwhile();
        if (EarnCoin(server, login).Status == 401)
            LogIn(server, device); // as the game does
        server.StoreObject("Game", "Test", R"({"Level": 1})");
        return server.Balance("money");
    }
    std::size_t PlaceOf(const std::string& text) { return engine::ReadFile(File)->rfind(text); }
    void Overwrite(std::size_t from, std::size_t count) {
        std::fstream file(File, std::ios::in | std::ios::out | std::ios::binary);
        file.seekp(std::streamoff(from));
        file << std::string(count, '#');
    }

    const std::filesystem::path Folder = testing::TempDir() + "cardkeep-file-" + std::to_string(getpid());
    std::filesystem::path File = Folder / "gameserver.db";
    LogCapture Log;
};

TEST_F(ServerFile, FindsItsOnlyPlayerWhoeverHisDeviceThinksItIs) {
    EXPECT_EQ(Play("the-players-device"), 1);
    EXPECT_EQ(Play("a-device-without-memory"), 2);
}

TEST_F(ServerFile, ReturnsToItsLastGoodCopyWhateverHappensToIt) {
    const std::vector<std::function<void()>> damages{
        [&] { Overwrite(0, 100); },
        [&] { Overwrite(5'000, 20'000); },
        [&] { std::filesystem::resize_file(File, 5'000); },
        [&] { std::filesystem::resize_file(File, 0); },
        [&] { std::filesystem::remove(File); },
        [&] { Overwrite(PlaceOf("the-players-device"), 1); },
        [&] { Overwrite(PlaceOf("\"Level\""), 1); },
        [&] { std::filesystem::create_directory(File.string() + "-wal"); },
    };
    std::int64_t coins = Play("the-players-device");
    for (std::size_t index = 0; index < damages.size(); ++index) {
        damages[index]();
        EXPECT_EQ(Play("the-players-device"), ++coins) << index;
    }
    EXPECT_TRUE(std::filesystem::exists(Folder / "gameserver.broken.db"));
    const std::filesystem::path copy = Folder / "gameserver.copy.db";
    damages.front()();
    std::filesystem::resize_file(copy, 5'000);
    EXPECT_EQ(Play("the-players-device"), coins) << "of the older copy, which lacks a coin";
    std::filesystem::remove(File);
    std::filesystem::remove(copy);
    EXPECT_EQ(Play("the-players-device"), coins);
    EXPECT_TRUE(Log.Has("The last good copy of the server's data takes its place"));
}

TEST_F(ServerFile, WaitsForADiskThatRefusesAndLosesNothing) {
    constexpr int cantBeKept = 507;
    const std::string device = "the-players-device";
    std::int64_t coins = Play(device);
    for (const bool isDamaged : {false, true}) {
        if (isDamaged)
            Overwrite(0, 100);
        std::optional<RefusingDisk> refusal(std::in_place);
        GameServer server({.DataFile = File, .IsForOnePlayer = true});
        const int atStart = LogIn(server, device).Status;
        refusal.reset();
        const HttpReply login = LogIn(server, device);
        refusal.emplace();
        const int later = EarnCoin(server, login).Status;
        refusal.reset();
        EXPECT_EQ(atStart, cantBeKept);
        EXPECT_EQ(later, cantBeKept);
        EXPECT_EQ(server.Balance("money"), coins);
        EXPECT_EQ(EarnCoin(server, login).Status, 200);
        EXPECT_EQ(server.Balance("money"), ++coins);
        EXPECT_EQ(Log.Has("The server's data can't be used"), isDamaged);
        EXPECT_EQ(std::filesystem::exists(Folder / "gameserver.broken.db"), isDamaged);
    }
}

TEST_F(ServerFile, WaitsForADiskThatTakesNoNewFile) {
    std::filesystem::create_directory(Folder);
    std::filesystem::create_symlink(Folder / "full/gameserver.db", File); // nothing can be made there
    GameServer server({.DataFile = File, .IsForOnePlayer = true});
    EXPECT_EQ(LogIn(server, "a-new-player").Status, 507);
    std::filesystem::create_directory(Folder / "full");
    EXPECT_EQ(EarnCoin(server, LogIn(server, "a-new-player")).Status, 200);
}

TEST_F(ServerFile, OfAKilledGameCanDoWithoutTheFileBesideIt) {
    const std::filesystem::path killed = Folder / "killed";
    Play("the-players-device", [&] {
        std::filesystem::create_directory(killed);
        for (const char* name : {"gameserver.db", "gameserver.copy.db"})
            std::filesystem::copy(Folder / name, killed / name);
    });
    File = killed / "gameserver.db";
    EXPECT_EQ(Play("the-players-device"), 1); // the coin was in the file that is lost
    std::filesystem::remove(File);
    EXPECT_EQ(Play("the-players-device"), 2);
}

TEST_F(ServerFile, FromBeforeThereWereSealsIsTakenOver) {
    EXPECT_EQ(Play("the-players-device"), 1);
    {
        GameServers::Database database(File);
        for (const char* table : {"users", "objects", "wallets", "answers"})
            database.Execute((std::string("ALTER TABLE ") + table + " DROP COLUMN seal").c_str());
        database.Execute("DROP TABLE claims");
    }
    EXPECT_EQ(Play("the-players-device"), 2);
    EXPECT_THAT(Log.Errors, testing::IsEmpty());
}

TEST_F(ServerFile, IsReadByItsOwnerAlone) {
    engine::WriteFile(File, "");
    std::filesystem::permissions(File, std::filesystem::perms(0644));
    Play("the-players-device", [&] {
        for (const auto& file : std::filesystem::directory_iterator(Folder))
            EXPECT_EQ(int(file.status().permissions()) & 077, 0) << file.path();
    });
}

}

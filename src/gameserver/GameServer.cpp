#include "gameserver/GameServer.hpp"

#include "engine/base/DebugLog.hpp"
#include "engine/reflection/Json.hpp"

#include <fmt/format.h>

#include <algorithm>
#include <chrono>
#include <random>

namespace GameServers {

using engine::DebugLog;
using engine::Json;

namespace {

// What one call may have, since all others wait for it. The game's own have about a hundred members in a
// record and two entries in a batch.
constexpr std::size_t mostMembers = 1000, mostBatchedCalls = 100;

// A call that can't be answered, with the status that tells the client whose fault it is.
struct Refusal {
    int Status;
    std::string Message;
};

HttpReply Answer(const Json& json) { return {200, json.dump()}; }

std::string RandomId() {
    static std::random_device device;
    static constexpr char digits[] = "0123456789abcdef";
    std::string id;
    for (int index = 0; index < 32; ++index) {
        if (index == 8 || index == 12 || index == 16 || index == 20)
            id += '-';
        id += digits[device() % 16];
    }
    return id;
}

Json ParseBody(std::string_view body) {
    try {
        return engine::ParseJson(body, mostMembers);
    } catch (const engine::JsonError&) {
        throw Refusal{400, "The request is no valid JSON"};
    }
}

Json ParseRecord(std::string_view body) {
    Json json = ParseBody(body);
    if (!json.is_object())
        throw Refusal{400, "The request is no JSON object"};
    return json;
}

std::string TextIn(const Json& json, const char* name) {
    const auto place = json.find(name);
    if (place == json.end() || !place->is_string())
        throw Refusal{400, std::string("The request lacks the text ") + name};
    return place->get<std::string>();
}

const std::string& HeaderOf(const HttpRequest& request, const std::string& name) {
    static const std::string none;
    const auto place = request.Headers.find(name);
    return place == request.Headers.end() ? none : place->second;
}

struct ObjectPlace {
    std::string Collection;
    std::string Key;
};

ObjectPlace PlaceIn(const Json& json, const std::string& user) {
    if (json.contains("user_id") && TextIn(json, "user_id") != user)
        throw Refusal{403, "The object belongs to another player"};
    return {TextIn(json, "collection"), TextIn(json, "key")};
}

Json Result(bool isSucceeded, std::string description) {
    return {{"isSucceeded", isSucceeded}, {"resultDescription", std::move(description)}};
}

// The functions spell it differently.
bool IsRefusal(const std::string& result) {
    const Json answer = Json::parse(result);
    return !answer.value("isSucceeded", true) || !answer.value("IsSucceeded", true);
}

const Json& ChangesIn(const Json& wallet) {
    const auto changes = wallet.find("changeset");
    if (changes == wallet.end() || !changes->is_object())
        throw Refusal{400, "The request lacks the object changeset"};
    return *changes;
}

std::string WalletAnswer(const Json& updated, const Json& previous) {
    return Json{{"IsSucceeded", true},
                {"ResultDescription", ""},
                {"ResultData", {{"updated", updated}, {"previous", previous}}}}
        .dump();
}

}

GameServer::GameServer(GameServerSettings settings)
    : _settings(std::move(settings)),
      _players(_settings.DataFile) {}

engine::DateTime GameServer::Now() const {
    if (_settings.Clock)
        return _settings.Clock();
    return engine::DateTime::FromUnixSeconds(
        std::chrono::duration<double>(std::chrono::system_clock::now().time_since_epoch()).count());
}

HttpReply GameServer::Handle(const HttpRequest& request) {
    const std::lock_guard lock(_mutex);
    try {
        return HandleWhole(request);
    } catch (const Refusal& refusal) {
        return ErrorAnswer(refusal.Status, refusal.Message);
    } catch (const NotWrittenError& error) {
        DebugLog::Error(error.what());
        return ErrorAnswer(507, error.what());
    } catch (const std::exception& error) {
        DebugLog::Error(std::string("The server failed: ") + error.what());
        return ErrorAnswer(500, error.what());
    }
}

HttpReply GameServer::HandleWhole(const HttpRequest& request) {
    if (request.Body.size() > LargestBody && !_settings.IsForOnePlayer)
        throw Refusal{413, "The request is too large"};
    const auto answer = [&] {
        Transaction transaction = _players->Begin();
        HttpReply reply = Route(request);
        transaction.Commit();
        return reply;
    };
    try {
        _players.Tend(Now());
        return answer();
    } catch (const DamagedError& error) {
        DebugLog::Error(error.what());
    }
    _players.Restore();
    return answer();
}

HttpReply GameServer::Route(const HttpRequest& request) {
    if (request.Path == "/v2/account/authenticate/device" && request.Method == "POST")
        return Login(request);
    const std::string user = UserOfToken(request);
    if (request.Path == "/v2/account" && request.Method == "GET")
        return ReadAccount(user);
    if (request.Path == "/v2/account" && request.Method == "PUT")
        return ChangeAccount(user, request);
    if (request.Path == "/v2/storage/delete" && request.Method == "PUT")
        return DeleteObjects(user, request);
    constexpr std::string_view functions = "/v2/rpc/";
    if (request.Path.starts_with(functions) && request.Method == "POST")
        return CallFunction(user, request.Path.substr(functions.size()), request);
    throw Refusal{404, "There is nothing at " + request.Path};
}

HttpReply GameServer::Login(const HttpRequest& request) {
    if (HeaderOf(request, "authorization") != BasicAuthorization(_settings.ServerKey))
        throw Refusal{401, "The server key is wrong"};
    const std::string device = TextIn(ParseRecord(request.Body), "id");
    if (device.size() < 10 || device.size() > 128)
        throw Refusal{400, "A device identifier has 10 to 128 characters"};
    std::optional<std::string> user = _players->UserOfDevice(device);
    if (!user && _settings.IsForOnePlayer)
        if ((user = _players->LatestUser()))
            _players->ChangeDevice(*user, device);
    const bool isNew = !user;
    if (isNew) {
        const auto create = request.Query.find("create");
        if (create != request.Query.end() && create->second == "false")
            throw Refusal{404, "There is no account for this device"};
        user = RandomId();
        _players->AddUser(*user, device, "player_" + user->substr(0, 8));
    }
    const std::string token = RandomId() + RandomId();
    _players->AddLogin(*user, token, Now());
    return Answer({{"created", isNew}, {"token", token}});
}

std::string GameServer::UserOfToken(const HttpRequest& request) {
    const std::string& authorization = HeaderOf(request, "authorization");
    constexpr std::string_view bearer = "Bearer ";
    if (authorization.starts_with(bearer))
        if (auto user = _players->UserOfToken(authorization.substr(bearer.size()), Now()))
            return std::move(*user);
    throw Refusal{401, "The login is missing or no longer valid"};
}

HttpReply GameServer::ReadAccount(const std::string& user) {
    const PlayerAccount account = _players->AccountOf(user);
    return Answer(
        {{"user", {{"id", user}, {"username", account.UserName}, {"display_name", account.DisplayName}}},
         {"wallet", Json(_players->WalletOf(user)).dump()}});
}

HttpReply GameServer::ChangeAccount(const std::string& user, const HttpRequest& request) {
    const Json changes = ParseRecord(request.Body);
    PlayerAccount account = _players->AccountOf(user);
    if (changes.contains("username"))
        account.UserName = TextIn(changes, "username");
    if (changes.contains("display_name"))
        account.DisplayName = TextIn(changes, "display_name");
    _players->ChangeAccount(user, account);
    return Answer(Json::object());
}

HttpReply GameServer::DeleteObjects(const std::string& user, const HttpRequest& request) {
    const Json body = ParseRecord(request.Body);
    const auto ids = body.find("object_ids");
    if (ids == body.end() || !ids->is_array())
        throw Refusal{400, "The request lacks the list object_ids"};
    for (const Json& id : *ids) {
        const auto [collection, key] = PlaceIn(id, user);
        _players->DeleteObject(user, collection, key);
    }
    return Answer(Json::object());
}

const GameServer::Function& GameServer::FunctionOf(const std::string& name) {
    static const std::map<std::string, Function> functions{
        {"storage_single_read", {&GameServer::ReadObject, Repetition::RunsAgain}},
        {"storage_single_write", {&GameServer::WriteObject, Repetition::GetsFirstAnswer}},
        {"update_wallet", {&GameServer::UpdateWallet, Repetition::GetsBalancesOfNow}},
        {"batch_update", {&GameServer::UpdateBatch, Repetition::GetsFirstAnswer}},
        {"get_config_items_by_version", {&GameServer::SendBalance, Repetition::RunsAgain}},
        {"get_current_time", {&GameServer::SendTime, Repetition::RunsAgain}},
        {"delete_account", {&GameServer::DeleteAccount, Repetition::RunsAgain}},
    };
    const auto function = functions.find(name);
    if (function == functions.end())
        throw Refusal{404, "There is no function " + name};
    return function->second;
}

HttpReply GameServer::CallFunction(const std::string& user, const std::string& name,
                                   const HttpRequest& request) {
    const Function& function = FunctionOf(name);
    const std::string& call = HeaderOf(request, "x-call-id");
    const bool isChange = function.OnRepetition != Repetition::RunsAgain;
    const bool isRemembered = isChange && !call.empty();
    if (isRemembered)
        if (auto answer = _players->AnswerTo(user, call))
            return {200, function.OnRepetition == Repetition::GetsBalancesOfNow
                             ? WithBalancesOfNow(user, *answer)
                             : std::move(*answer)};
    const Json body = request.Body.empty() ? Json("") : ParseBody(request.Body);
    if (!body.is_string())
        throw Refusal{400, "The payload of a function is one text"};
    const std::string payload = body.get<std::string>();
    if (isChange && !_settings.IsForOnePlayer && !_players->HasRoomFor(user, call.size() + payload.size()))
        throw Refusal{413, "This player has too much stored"};
    const bool isClaim = !HeaderOf(request, "x-call-is-claim").empty();
    const bool isPaid = isRemembered && isClaim && _players->IsClaimed(user, call);
    const std::string result = isPaid ? AnswerPaidClaim(user, payload) : (this->*function.Run)(user, payload);
    HttpReply reply = Answer({{"id", name}, {"payload", result}});
    if (!isRemembered || isPaid || IsRefusal(result))
        return reply; // a refusal has changed nothing, so the call may still be made
    _players->RememberAnswer(user, call, reply.Body);
    if (isClaim)
        _players->RememberClaim(user, call);
    return reply;
}

// Long after the answer itself was forgotten.
std::string GameServer::AnswerPaidClaim(const std::string& user, const std::string& payload) {
    const Json body = ParseRecord(payload);
    Json balances = Json::object();
    for (const auto& [key, change] : ChangesIn(body).items())
        balances[key] = _players->BalanceOf(user, key);
    return WalletAnswer(balances, balances);
}

// A payment may be asked for again long after it was made.
std::string GameServer::WithBalancesOfNow(const std::string& user, const std::string& reply) {
    Json answer = Json::parse(reply);
    Json result = Json::parse(answer["payload"].get<std::string>());
    if (result["IsSucceeded"])
        for (const auto& [key, balance] : result["ResultData"]["updated"].items())
            balance = _players->BalanceOf(user, key);
    answer["payload"] = result.dump();
    return answer.dump();
}

std::string GameServer::ReadObject(const std::string& user, const std::string& payload) {
    const auto [collection, key] = PlaceIn(ParseRecord(payload), user);
    const auto value = _players->ObjectOf(user, collection, key);
    if (!value)
        return Result(false, "absent").dump();
    Json result = Result(true, "");
    result["resultData"] = Json::parse(*value);
    return result.dump();
}

std::string GameServer::WriteObject(const std::string& user, const std::string& payload) {
    const Json object = ParseRecord(payload);
    const auto [collection, key] = PlaceIn(object, user);
    const auto value = object.find("value");
    if (value == object.end() || !value->is_object())
        return Result(false, "The value is no object").dump();
    _players->SetObject(user, collection, key, value->dump());
    return Result(true, "").dump();
}

std::string GameServer::UpdateWallet(const std::string& user, const std::string& payload) {
    const auto refused = [](const std::string& why) {
        return Json{{"IsSucceeded", false}, {"ResultDescription", why}, {"ResultData", nullptr}}.dump();
    };
    const Json body = ParseRecord(payload);
    // Two games of one player may both find him without his first coins.
    const bool isFirstGrant = body.contains("metadata") && body["metadata"].contains("StartConfig");
    Json updated = Json::object(), previous = Json::object();
    for (const auto& [key, change] : ChangesIn(body).items()) {
        if (!change.is_number_integer() || (change.is_number_unsigned() && change.get<std::int64_t>() < 0))
            return refused("The change of " + key + " is no whole number");
        const std::int64_t before = _players->BalanceOf(user, key);
        std::int64_t after = 0;
        if (isFirstGrant && _players->HasBalance(user, key))
            after = before;
        else if (__builtin_add_overflow(before, change.get<std::int64_t>(), &after) || after < 0)
            return refused("There is not enough " + key);
        previous[key] = before;
        updated[key] = after;
    }
    for (const auto& [key, balance] : updated.items())
        _players->SetBalance(user, key, balance.get<std::int64_t>());
    return WalletAnswer(updated, previous);
}

std::string GameServer::UpdateBatch(const std::string& user, const std::string& payload) {
    const Json entries = ParseBody(payload);
    if (!entries.is_array())
        throw Refusal{400, "A batch is a list"};
    if (entries.size() > mostBatchedCalls)
        throw Refusal{400, "A batch has too many calls"};
    Json results = Json::array();
    bool isPaid = true;
    for (const Json& entry : entries) {
        const std::string name = TextIn(entry, "RPCName");
        Json result{{"RPCName", name}, {"IsSucceeded", false}, {"ResultDescription", ""}, {"RPCResult", ""}};
        if (!isPaid)
            result["ResultDescription"] = "Not done, since the payment before it was refused";
        else if (name == "update_wallet" || name == "update_wallet_in_batch") {
            const std::string reply = UpdateWallet(user, TextIn(entry, "RPCPayload"));
            const Json wallet = Json::parse(reply);
            isPaid = wallet["IsSucceeded"].get<bool>();
            result["IsSucceeded"] = isPaid;
            result["ResultDescription"] = wallet["ResultDescription"];
            result["RPCResult"] = reply;
        } else if (name == "upgrade_build_level")
            result["IsSucceeded"] = ChangeBuilding(user, TextIn(entry, "RPCPayload"));
        else if (name == "storage_single_write")
            result["IsSucceeded"] = !IsRefusal(WriteObject(user, TextIn(entry, "RPCPayload")));
        else
            result["ResultDescription"] = "There is no function " + name;
        results.push_back(std::move(result));
    }
    return Json{{"IsSucceeded", true}, {"ResultDescription", ""}, {"ResultData", results}}.dump();
}

// In the save of the game itself: whatever ends it after the payment, the building stands, or is broken.
bool GameServer::ChangeBuilding(const std::string& user, const std::string& payload) {
    const Json step = ParseRecord(payload);
    if (!step.contains("index") || !step.contains("expected_level"))
        return false;
    const Json::json_pointer buildings("/Data/ElementUpgradeData");
    Json save = Json::parse(_players->ObjectOf(user, "PlayerSaveData", "Upgrade").value_or("{}"));
    if (!save.contains(buildings))
        return true;
    for (Json& building : save[buildings])
        if (building["Index"] == step["index"]) {
            building["Level"] = step["expected_level"];
            building["DestroyerId"] = step.value("destroyer_id", Json());
            building["IsBroken"] = !building["DestroyerId"].is_null();
        }
    _players->SetObject(user, "PlayerSaveData", "Upgrade", save.dump());
    return true;
}

std::string GameServer::SendBalance(const std::string&, const std::string&) {
    return BalanceDocument(TablesOfNow());
}

std::string GameServer::SendTime(const std::string&, const std::string&) {
    using namespace std::chrono;
    const auto offset = floor<minutes>(_settings.Offset ? _settings.Offset() : engine::TimeSpan()).count();
    const std::string text =
        fmt::format("{}{}{:02}:{:02}", engine::TextForm<engine::DateTime>::ToText(Now()),
                    offset < 0 ? '-' : '+', std::abs(offset) / 60, std::abs(offset) % 60);
    return Json{{"utc", text}, {"local", text}}.dump();
}

std::string GameServer::DeleteAccount(const std::string& user, const std::string&) {
    _players->DeleteUser(user);
    return "{}";
}

std::string GameServer::LatestUser() {
    if (auto user = _players->LatestUser())
        return std::move(*user);
    throw std::runtime_error("Nobody has logged in yet");
}

const std::shared_ptr<Mailbox>& GameServer::MailboxOfUser(const std::string& user) {
    auto& mailbox = _mailboxes[user];
    if (!mailbox)
        mailbox = std::make_shared<Mailbox>();
    return mailbox;
}

std::shared_ptr<Mailbox> GameServer::MailboxOf(const std::string& loginToken) {
    const std::lock_guard lock(_mutex);
    if (const auto user = _players->UserOfToken(loginToken, Now()))
        return MailboxOfUser(*user);
    const auto nobodys = std::make_shared<Mailbox>();
    nobodys->End();
    return nobodys;
}

void GameServer::Notify(int code, const std::string& content) {
    const std::lock_guard lock(_mutex);
    const Json notification{{"id", RandomId()}, {"code", code}, {"content", content}};
    MailboxOfUser(LatestUser())
        ->Put(Json{{"notifications", {{"notifications", Json::array({notification})}}}}.dump());
}

std::optional<std::string> GameServer::StoredObject(const std::string& collection, const std::string& key) {
    const std::lock_guard lock(_mutex);
    return _players->ObjectOf(LatestUser(), collection, key);
}

void GameServer::StoreObject(const std::string& collection, const std::string& key, const std::string& json) {
    const std::lock_guard lock(_mutex);
    _players->SetObject(LatestUser(), collection, key, engine::ParseJson(json).dump());
}

std::int64_t GameServer::Balance(const std::string& walletKey) {
    const std::lock_guard lock(_mutex);
    return _players->BalanceOf(LatestUser(), walletKey);
}

void GameServer::SetBalance(const std::string& walletKey, std::int64_t balance) {
    const std::lock_guard lock(_mutex);
    _players->SetBalance(LatestUser(), walletKey, balance);
}

Tables& GameServer::ChangeableTables() {
    if (!_tables) {
        _tables = ReadTables(_settings.TablesFolder);
        _calendar = Calendar(_settings.CalendarFolder);
    }
    return *_tables;
}

Tables GameServer::TablesOfNow() {
    Tables tables = ChangeableTables();
    _calendar.AddTo(tables, Now());
    return tables;
}

void GameServer::SetTable(const std::string& name, const std::string& csv) {
    const std::lock_guard lock(_mutex);
    ChangeableTables()[name] = ParseCsv(csv);
    _calendar.Forget(name);
}

void GameServer::SetRow(const std::string& name, const std::string& csv) {
    const std::lock_guard lock(_mutex);
    Table& table = ChangeableTables()[name];
    const Table rows = ParseCsv(csv);
    for (const auto& row : rows) {
        _calendar.Forget(name, row[0]);
        const auto same = std::ranges::find(table, row[0], [](const auto& each) { return each[0]; });
        if (same == table.end())
            table.push_back(row);
        else
            *same = row;
    }
}

std::string GameServer::TableText(const std::string& name) {
    const std::lock_guard lock(_mutex);
    return WriteCsv(TablesOfNow()[name]);
}

}

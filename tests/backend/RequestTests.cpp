#include "backend/OnlineGame.hpp"

#include "backend/UpdateWalletData.hpp"
#include "engine/reflection/Json.hpp"
#include "engine/storage/Preferences.hpp"

#include <fmt/format.h>

using namespace BackEnd;
using namespace engine;
using Foundation::Turn;

namespace {

using ServerRequests = OnlineGame;

TEST_F(ServerRequests, LogTheSameDeviceInToTheSameAccount) {
    LogIn();
    const std::string user = Nakama().Profile().Account.UserId;
    Await(Requests().UpdateWallet("money", 7, {"Test"}));
    EXPECT_EQ(Requests().GetWallet("crown"), -1);
    LogIn();
    EXPECT_EQ(Nakama().Profile().Account.UserId, user);
    EXPECT_EQ(Requests().GetWallet("money"), 7);
    Preferences::Remove("DeviceUniqueIdentifier");
    LogIn();
    EXPECT_NE(Nakama().Profile().Account.UserId, user);
    EXPECT_EQ(Requests().GetWallet("money"), -1);
}

TEST_F(ServerRequests, KeepSecretsOutOfTheLog) {
    LogIn();
    Await(Requests().WriteStorageObjects(R"({"Level": 1})", "Game", "Test"));
    Await(Requests().ReadStorageObjects("Game", "Test"));
    Line.IsDown = true;
    EXPECT_FALSE(Await(Nakama().Initialize({})));
    EXPECT_TRUE(Log.Has("Cant connect to Nakama"));
    const std::string device = Preferences::Get("DeviceUniqueIdentifier").value();
    for (const std::string& secret :
         {Nakama().Profile().Session.Token, device, std::string("key-of-the-server")})
        EXPECT_FALSE(Log.Has(secret)) << secret;
}

TEST_F(ServerRequests, TellTheLogThatASaveWasRefused) {
    LogIn();
    Line.Refuse("storage_single_write", 1);
    Await(Requests().WriteStorageObjects("{}", "Game", "Test"));
    EXPECT_TRUE(Log.Has("Collection: Game Key: Test failed. \nResult: refused"));
    EXPECT_EQ(Server.StoredObject("Game", "Test"), "{}");
}

TEST_F(ServerRequests, ReadNothingWhereNothingIsStored) {
    LogIn();
    Await(Requests().WriteStorageObjects("{}", "Game", "Test"));
    EXPECT_EQ(Await(Requests().ReadStorageObjects("Game", "Test")), "{}");
    Await(Requests().DeleteStorageObjects("Game", "Test"));
    EXPECT_EQ(Await(Requests().ReadStorageObjects("Game", "Test")), std::nullopt);
    EXPECT_TRUE(Log.Has("Cant read Collection: Game, Key: Test."));
    Line.Refuse("storage_single_read", 1);
    EXPECT_THROW(Await(Requests().ReadStorageObjects("Game", "Test")), StorageReadError);
}

TEST_F(ServerRequests, ChangeTheNameAtOnceOrFail) {
    LogIn();
    Await(Requests().ChangeNickName("Ünal"));
    LogIn();
    EXPECT_EQ(Nakama().Profile().Account.DisplayName, "Ünal");
    Line.IsDown = true;
    EXPECT_THROW(Await(Requests().ChangeNickName("Ada")), TransportError);
}

TEST(UpdateWalletData, KeepsTheFirstOfTwoChangesOfOneKey) {
    const LogCapture log;
    UpdateWalletData data;
    data.Add("money", -500, Foundation::MetaDataCreator::Create("BuildMeta Upgrade", ""));
    data.Add("money", 3, Foundation::MetaDataCreator::Create("BuildMeta Upgrade", 4));
    EXPECT_TRUE(log.Has("Update wallet data already exists money 3"));
    EXPECT_EQ(data.ToJson(), R"({
  "changeset": {
    "money": -500
  },
  "metadata": {
    "BuildMeta Upgrade": ""
  }
})");
}

TEST(UpdateWalletData, TakesAnyTextForAReason) {
    for (const char* detail : {"null", "7", R"({"Coins":5})", "Monday's", "{broken", ""}) {
        UpdateWalletData data;
        data.Add("money", 5, {"Gifts", detail});
        const Json sent = ParseJson(data.ToJson())["metadata"]["Gifts"];
        EXPECT_EQ(sent.is_string() ? sent.get<std::string>() : sent.dump(), detail);
    }
}

class Batches : public OnlineGame {
protected:
    void Collect(std::int64_t price) {
        UpdateWalletData payment;
        payment.Add("money", -price, Foundation::MetaDataCreator::Create("BuildMeta Upgrade", ""));
        Nakama().BatchRequests().CollectToBatch(RpcName::UpdateWallet, payment.ToJson());
        Nakama().BatchRequests().CollectToBatch(RpcName::BuildOnMeta, R"({"index": 0, "expected_level": 1})");
    }
    void SetUp() override {
        LogIn();
        Server.SetBalance("money", 100);
    }
};

TEST_F(Batches, SentSideBySideEachTakeTheirOwnEntriesAlong) {
    Collect(10);
    const auto first = Nakama().BatchRequests().SendBatch(Turn::Next);
    Collect(20);
    const auto second = Nakama().BatchRequests().SendBatch(Turn::Next);
    EXPECT_TRUE(Await(first));
    EXPECT_TRUE(Await(second));
    EXPECT_EQ(Server.Balance("money"), 70);
    EXPECT_EQ(Wallet.Balances.at("money"), 70);
}

TEST_F(Batches, FailWhenTheirPaymentIsRefused) {
    Collect(101);
    EXPECT_FALSE(Await(Nakama().BatchRequests().SendBatch(Turn::Next)));
    EXPECT_EQ(Server.Balance("money"), 100);
    EXPECT_TRUE(Wallet.Balances.empty());
    Line.Refuse("batch_update", 1);
    Collect(10);
    EXPECT_FALSE(Await(Nakama().BatchRequests().SendBatch(Turn::Next)));
    Collect(30); // the refused entries are not sent again
    EXPECT_TRUE(Await(Nakama().BatchRequests().SendBatch(Turn::Next)));
    EXPECT_EQ(Server.Balance("money"), 70);
}

TEST_F(Batches, StoreARecordWithThePaymentThatItTellsOf) {
    for (const int price : {10, 101}) {
        Collect(price);
        Nakama().BatchRequests().CollectToBatch(
            RpcName::WriteObject,
            fmt::format(R"({{"collection": "Game", "key": "News", "value": {{"Price": {}}}}})", price));
        EXPECT_EQ(Await(Nakama().BatchRequests().SendBatch(Turn::Next)), price == 10);
    }
    EXPECT_EQ(Server.StoredObject("Game", "News"), R"({"Price":10})");
    EXPECT_FALSE(Log.Has("Unexpected RPC"));
}

TEST_F(Batches, SucceedOnceThePaymentIsTaken) {
    Collect(10);
    Nakama().BatchRequests().CollectToBatch("dance", "{}");
    EXPECT_TRUE(Await(Nakama().BatchRequests().SendBatch(Turn::Next)));
    EXPECT_EQ(Server.Balance("money"), 90);
    EXPECT_TRUE(Log.Has("Batch request result is not successed"));
}

}

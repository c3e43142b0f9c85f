#include "features/kingdom/build/BuildMetaPayment.hpp"

#include "backend/UpdateWalletData.hpp"
#include "engine/base/AtEnd.hpp"
#include "features/kingdom/build/BuildingUpdatePayloadData.hpp"
#include "tools/api/SimulationBuildingBuyData.hpp"

namespace Features::Kingdom {

using namespace engine;
using BackEnd::RpcName;

Task<bool> BuildMetaPayment::Pay(int buildingIndex, int price, Task<> reading) {
    _coinsUnderway.SetValue(_coinsUnderway.Value() + price);
    const AtEnd answered([this, price] { _coinsUnderway.SetValue(_coinsUnderway.Value() - price); });
    co_await reading;
    const Foundation::SoloControl turn = co_await _payments->ScheduleSolo();
    Collect(_upgradeStorage->Data().Building(buildingIndex), price);
    if (!co_await _nakamaService->BatchRequests().SendBatch())
        co_return false;
    Raise(_upgradeStorage->Data().Building(buildingIndex));
    _upgradeStorage->UpdateCurrentUpgradesCount();
    _upgradeStorage->Save();
    auto record = std::make_shared<Tools::SimulationBuildingBuyData>();
    record->Description = "Building " + std::to_string(buildingIndex);
    record->MoneySpend = price;
    _gameSimulator->AddBuildingLog(std::move(record));
    co_return true;
}

void BuildMetaPayment::Collect(const BiomeElementUpgradeData& building, int price) {
    const auto reason = Foundation::MetaDataCreator::Create("BuildMeta Upgrade", "");
    BackEnd::UpdateWalletData payment;
    payment.Add("money", -std::int64_t(price), reason);
    payment.Add("crown", Crowns(), reason);
    BackEnd::INakamaBatchRequests& batch = _nakamaService->BatchRequests();
    batch.CollectToBatch(RpcName::UpdateWallet, payment.ToJson());
    batch.CollectToBatch(RpcName::BuildOnMeta,
                         ToJsonText(BuildingUpdatePayloadData{building.Index, building.Level + 1}));
}

void BuildMetaPayment::Raise(BiomeElementUpgradeData& building) {
    ++building.Level;
    building.IsBroken = false;
    building.DestroyerId = std::nullopt;
}

}

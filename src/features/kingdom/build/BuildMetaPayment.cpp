#include "features/kingdom/build/BuildMetaPayment.hpp"

#include "engine/base/AtEnd.hpp"
#include "tools/api/SimulationBuildingBuyData.hpp"

namespace Features::Kingdom {

using namespace engine;

Task<bool> BuildMetaPayment::Pay(int buildingIndex, int price, Task<> reading) {
    _coinsUnderway.SetValue(_coinsUnderway.Value() + price);
    const AtEnd answered([this, price] { _coinsUnderway.SetValue(_coinsUnderway.Value() - price); });
    const int level = _upgradeStorage->Data().Building(buildingIndex).Level;
    const BuildingStep step = [=, this](BiomeData& buildings) -> std::optional<StepBooking> {
        BiomeElementUpgradeData& building = buildings.Building(buildingIndex);
        if (building.Level != level)
            return std::nullopt; // an attack has come first
        Raise(building);
        return StepBooking{PaymentOf(price)};
    };
    co_await reading;
    const bool isPaid = co_await _upgradeStorage->TakeStep(step);
    if (!isPaid)
        co_return false;
    auto record = std::make_shared<Tools::SimulationBuildingBuyData>();
    record->Description = "Building " + std::to_string(buildingIndex);
    record->MoneySpend = price;
    _gameSimulator->AddBuildingLog(std::move(record));
    co_return true;
}

BackEnd::UpdateWalletData BuildMetaPayment::PaymentOf(int price) const {
    const auto reason = Foundation::MetaDataCreator::Create("BuildMeta Upgrade", "");
    BackEnd::UpdateWalletData payment;
    payment.Add("money", -std::int64_t(price), reason);
    payment.Add("crown", Crowns(), reason);
    return payment;
}

void BuildMetaPayment::Raise(BiomeElementUpgradeData& building) {
    ++building.Level;
    building.IsBroken = false;
    building.DestroyerId = std::nullopt;
}

}

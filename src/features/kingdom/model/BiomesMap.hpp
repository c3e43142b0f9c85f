#pragma once

#include "balance/IGlobalBalanceService.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/kingdom/BiomeConfig.hpp"
#include "features/kingdom/IBiomesMap.hpp"

#include <map>

namespace Features::Kingdom {

class BiomesMap final : public engine::Object, public IBiomesMap {
public:
    void Initialize() override;
    const std::vector<Balance::QueueKingdomsData>& GetMaps() const override { return _kingdomsData; }
    bool BiomeContainerExist(int number) const override { return int(_kingdomsData.size()) >= number; }
    bool IsLastBiome(int number) const override { return int(_kingdomsData.size()) == number; }
    engine::Task<std::shared_ptr<const BiomeConfig>> LoadConfig(int number,
                                                                engine::CancellationToken token) override;
    void UnloadConfig(int number) override { _configs.erase(number); }
    engine::Task<std::optional<engine::TemplateHandle>>
    LoadMapActor(int number, engine::CancellationToken token) override;

private:
    // None, with a line in the log, for a number without a kingdom.
    const Balance::QueueKingdomsData* FindKingdom(int number) const;

    std::vector<Balance::QueueKingdomsData> _kingdomsData;
    std::map<int, std::shared_ptr<const BiomeConfig>> _configs;
    engine::Inject<Balance::IGlobalBalanceService> _globalBalanceService;
};

}

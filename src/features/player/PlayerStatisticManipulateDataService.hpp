#pragma once

#include "features/player/IPlayerStatisticManipulateDataService.hpp"
#include "features/player/IPlayerStatisticRuntimeDataService.hpp"
#include "features/player/PlayerStatisticNakamaSaveLoadService.hpp"

namespace Features::Player {

class PlayerStatisticManipulateDataService final : public engine::Object,
                                                   public IPlayerStatisticManipulateDataService {
public:
    engine::Task<> Add(PlayerStatisticType statisticType, std::int64_t value) override;

private:
    engine::Inject<IPlayerStatisticRuntimeDataService> _runtimeDataService;
    engine::Inject<IPlayerStatisticNakamaSaveLoadService> _saveLoadService;
};

}

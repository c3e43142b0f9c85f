#pragma once

#include "features/hints/HintCaller.hpp"
#include "features/hints/IBoosterHintCaller.hpp"

#include <optional>

namespace Features::Hints {

class BoosterHintCallerMonoComponent final : public HintCaller, public IBoosterHintCaller {
public:
    void SetBoosterType(Boosters::BoosterType boosterType) override { _boosterType = boosterType; }

private:
    void HintShow() override {
        if (_boosterType)
            _hintTooltip->SpawnBoosterHint(*_boosterType, GetRect());
    }
    std::optional<Boosters::BoosterType> _boosterType;
};

}

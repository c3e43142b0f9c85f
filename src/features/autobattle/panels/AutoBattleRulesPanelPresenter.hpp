#pragma once

#include "features/autobattle/battle/AutoBattleCardsAttackConfig.hpp"
#include "features/autobattle/battle/AutoBattleMultiplySpinService.hpp"
#include "features/autobattle/battle/RoundStatisticCalculator.hpp"
#include "features/autobattle/panels/AutoBattleRulesPanel.hpp"
#include "ui/panels/PanelPresenter.hpp"

namespace Features::AutoBattle {

class AutoBattleRulesPanelPresenter final : public Ui::PanelPresenter<AutoBattleRulesPanel> {
public:
    engine::Task<> Initialize() override;

private:
    std::string ValueOf(AutoBattleRulesViewType type) const;

    engine::Config<AutoBattleCardsAttackConfig> _config;
    engine::Inject<AutoBattleMultiplySpinService> _multiplySpinService;
    engine::Inject<RoundStatisticCalculator> _calculator;
};

}

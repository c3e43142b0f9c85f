#include "features/excavation/rules/ExcavationRuntimeService.hpp"

#include "boot/start/StartPlan.hpp"
#include "features/excavation/rules/FigureSpawner.hpp"
#include "logging/Log.hpp"

#include <algorithm>
#include <fmt/format.h>

namespace Features::Excavation {

std::vector<GridPosition> ExcavationRuntimeService::FigureSizes() const {
    std::vector<GridPosition> sizes;
    for (const std::string& kind : CurrentStage().Figures)
        sizes.push_back(_config->Figures.at(kind).Size);
    return sizes;
}

// A stage that the configuration no longer has in this form begins anew.
bool ExcavationRuntimeService::IsStageInProgress() const {
    const auto& grid = _saveData.GridData.Grid;
    const GridPosition size = CurrentStage().GridSize;
    return grid && int(grid->Cells.size()) == size.x &&
           std::ranges::all_of(grid->Cells,
                               [&](const auto& column) { return int(column.size()) == size.y; }) &&
           _saveData.FigureData.size() == CurrentStage().Figures.size();
}

void ExcavationRuntimeService::Prepare() {
    int& stage = _saveData.CurrentStageIndex;
    if (stage < 0 || stage >= int(_config->Stages.size())) {
        stage = 0;
        _saveData.GridData.Grid.reset();
    }
    if (IsStageInProgress() && AllFiguresClaimed())
        SetNextStage();
    if (IsStageInProgress())
        return;
    const GridPosition size = CurrentStage().GridSize;
    Excavation::Grid& grid = _saveData.GridData.Grid.emplace();
    for (int x = 0; x < size.x; ++x) {
        auto& column = grid.Cells.emplace_back();
        for (int y = 0; y < size.y; ++y)
            column.push_back({{x, y}});
    }
    _saveData.FigureData = FigureSpawner::Spawn(grid, FigureSizes());
    if (_saveData.FigureData.size() < CurrentStage().Figures.size())
        Log::Gameplay::Error("Stage {} of the excavation has no room for its stones, some are left out",
                             CurrentStageIndex() + 1);
}

ExcavationFind ExcavationRuntimeService::Open(GridPosition position) {
    Cell& cell = _saveData.GridData.Grid->Cells.at(std::size_t(position.x)).at(std::size_t(position.y));
    if (std::exchange(cell.IsOpen, true))
        return {};
    ExcavationFind find{GetFigureToClaim(), AllFiguresClaimed()};
    if (find.IsStageComplete) {
        GiveRewards();
        SetNextStage();
    }
    _storage->Save();
    return find;
}

std::optional<int> ExcavationRuntimeService::GetFigureToClaim() {
    for (std::size_t index = 0; index < _saveData.FigureData.size(); ++index) {
        auto& [anchor, figure] = _saveData.FigureData[index];
        const bool isFree = std::ranges::all_of(figure.CellPoints, [&](GridPosition point) {
            return Grid()
                .Cells.at(std::size_t(anchor.x + point.x))
                .at(std::size_t(anchor.y + point.y))
                .IsOpen;
        });
        if (isFree && !std::exchange(figure.IsClaimed, true))
            return int(index);
    }
    return std::nullopt;
}

bool ExcavationRuntimeService::AllFiguresClaimed() const {
    return std::ranges::all_of(_saveData.FigureData,
                               [](const auto& each) { return each.FigureData.IsClaimed; });
}

void ExcavationRuntimeService::GiveRewards() {
    auto reason = Foundation::MetaDataCreator::Create("Excavation", "ClaimStage");
    reason.CallId = fmt::format("excavation {}", ++_saveData.CompletedStages);
    _giveoutRewardsService->AddReward(Rewards::CopyOf(CurrentStage().Rewards), reason);
}

void ExcavationRuntimeService::SetNextStage() {
    _saveData.CurrentStageIndex = (CurrentStageIndex() + 1) % int(_config->Stages.size());
    _saveData.GridData.Grid.reset();
    _saveData.FigureData.clear();
}

void InstallExcavation(engine::Scope& scope) {
    scope.Bind<ExcavationNakamaSaveLoadService>();
    scope.Bind<ExcavationRuntimeService>();
    scope.Get<Boot::StartPlan>().AddSave<ExcavationNakamaSaveLoadService, ExcavationRuntimeService>();
}

}

#pragma once

#include "engine/templates/Templates.hpp"
#include "engine/ui/Button.hpp"
#include "features/excavation/rules/ExcavationRuntimeService.hpp"

namespace Features::Excavation {

// The ground in which the player digs: its floor, the stones on it, and a cover over each cell. The cells are
// as large as the ground allows.
class ExcavationGroundMonoComponent final : public engine::Component {
public:
    engine::Event<GridPosition> CellTapped;

    void Show(const StageData& stage, const Grid& grid, const std::vector<ExcavationFigureData>& figures);
    void SetInput(bool isOn) { _isInputOn = isOn; }
    void OpenCell(GridPosition position);
    // The stone leaves the ground. Whoever takes it destroys it.
    engine::SceneObject& TakeFigure(int index, engine::SceneObject& newParent);

private:
    void SpawnCells(const Grid& grid);
    void SpawnFigures(const StageData& stage, const std::vector<ExcavationFigureData>& figures);
    void Place(engine::RectTransform& part, GridPosition position, GridPosition size) const;

    engine::Ref<engine::SceneObject> _floorRoot, _figureRoot, _cellRoot;
    engine::TemplateHandle _floorTemplate, _figureTemplate, _cellTemplate, _crumbsTemplate;
    std::vector<engine::SpriteHandle> _covers;
    GridPosition _gridSize;
    float _cellSide = 0;
    bool _isInputOn = false;
    std::vector<engine::Ref<engine::Button>> _cells; // by column, then row; none where it is open
    std::vector<engine::Ref<engine::SceneObject>> _figures;
    engine::Subscriptions _taps;
    engine::Config<ExcavationConfig> _config;
    BOOST_DESCRIBE_CLASS(ExcavationGroundMonoComponent, (), (), (),
                         (_floorRoot, _figureRoot, _cellRoot, _floorTemplate, _figureTemplate, _cellTemplate,
                          _crumbsTemplate, _covers))
};

}
